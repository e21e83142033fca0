/*
 * Passes registrations and purchases on to the TikTok SDK, provided that the feature is on, the
 * flavour is the store's and the configuration is complete. The SDK has to be started through
 * initialize first; events wait for a start that is under way and are dropped with a warning if it
 * failed or was never asked for. A purchase is sent once for each transaction: a set in memory
 * covers those in progress, and a stored list covers those already sent. Errors of the SDK are
 * logged and not passed on.
 */
import { featureToggles } from '#core/feature-toggle/feature-toggles.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { TikTokBusiness } from '#plugins/tiktok-business-native/tiktok-business.ts';

class TikTokInitNonFatalException extends NonFatalException {}
class TikTokRegistrationNonFatalException extends NonFatalException {}
class TikTokPurchaseNonFatalException extends NonFatalException {}

export interface TikTokSdkConfig {
  readonly appId: string;
  readonly tiktokAppId: string;
  readonly appSecret: string;
}

const sentKey = 'TIKTOK_SENT_PURCHASE_IDS';
const mostRemembered = 200;

/** Reports new accounts and store purchases, in the store's build only. Nothing here fails. */
export class TikTokInteractor extends Loggable {
  protected override readonly logSource = 'tiktok';
  /**
   * Undefined until a start is asked for; afterwards it resolves to whether the start succeeded.
   */
  #initialized: Promise<boolean> | undefined;
  /** A transaction that is reported twice at once is sent once too. */
  readonly #sending = new Set<string>();

  constructor(
    private readonly config: TikTokSdkConfig,
    private readonly flavor: string,
    private readonly prefs: SharedPrefsService,
  ) {
    super();
  }

  async initialize(): Promise<void> {
    if (!this.#isEnabled) {
      return this.logDebug(
        `initialize skipped: flavor=${this.flavor}, configured=${this.#isConfigured}`,
      );
    }
    // Later calls share the first start, and its result is kept even when it is false.
    this.#initialized ??= this.#initializeSdk();
    await this.#initialized;
  }

  async trackRegistration(created: boolean): Promise<void> {
    if (!created) return this.logDebug(`registration skipped: created=${created}`);
    if (!(await this.#isReady())) return;
    try {
      await TikTokBusiness.trackRegistration();
      this.logInfo('Registration event sent');
    } catch (original) {
      this.logHandle(
        new TikTokRegistrationNonFatalException({ original }),
        'TikTok registration event error',
      );
    }
  }

  async trackPurchase(purchase: {
    sku: string;
    price?: number;
    currency?: string;
    transactionId?: string;
  }): Promise<void> {
    const { sku, price, currency, transactionId: id } = purchase;
    if (!this.#isEnabled) return;
    if (!id) return this.logWarning(`purchase skipped: no transaction id, sku=${sku}`);
    // The first test catches a missing price, 0 and NaN, the last one Infinity.
    if (!price || price < 0 || !Number.isFinite(price) || !currency) {
      return this.logWarning(
        `purchase skipped: no price/currency, sku=${sku}, price=${price}, currency=${currency}`,
      );
    }
    if (this.#sent.includes(id) || this.#sending.has(id)) {
      return this.logInfo(
        `purchase skipped: transaction already sent, sku=${sku}, transactionId=${id}`,
      );
    }
    // No await stands between the check above and this line, so a second call with the same id
    // can't slip in between.
    this.#sending.add(id);
    try {
      if (!(await this.#isReady())) return;
      await TikTokBusiness.trackPurchase(price, currency, id);
      this.logInfo(`Purchase event sent: eventId=${id}, value=${price}, currency=${currency}`);
      // Saved only after the sending succeeded, so a failed purchase can be reported again. The
      // list is read anew here to keep ids that other purchases added during the wait. With 200
      // ids stored, one more pushes out the oldest.
      await this.prefs.save(sentKey, [...this.#sent, id].slice(-mostRemembered));
    } catch (original) {
      this.logHandle(
        new TikTokPurchaseNonFatalException({ sku, original }),
        `TikTok purchase event error: sku=${sku}`,
      );
    } finally {
      this.#sending.delete(id);
    }
  }

  get #sent(): readonly string[] {
    return this.prefs.get(sentKey, Array) ?? [];
  }

  get #isConfigured(): boolean {
    // A single empty field is enough to turn reporting off.
    return Object.values(this.config).every(Boolean);
  }

  get #isEnabled(): boolean {
    return featureToggles.tiktok.isEnabled && this.flavor === 'market' && this.#isConfigured;
  }

  async #initializeSdk(): Promise<boolean> {
    const { appId, tiktokAppId, appSecret } = this.config;
    this.logDebug(`initialize: appId=${appId}, tiktokAppId=${tiktokAppId}`);
    try {
      await TikTokBusiness.initialize(appId, tiktokAppId, appSecret);
      this.logInfo('SDK initialized');
      return true;
    } catch (original) {
      this.logHandle(
        new TikTokInitNonFatalException({ original }),
        'TikTok SDK initialization error',
      );
      return false;
    }
  }

  async #isReady(): Promise<boolean> {
    if (!this.#isEnabled) return false;
    // Awaiting undefined gives undefined, so a start that was never asked for ends in the warning
    // as well.
    if (await this.#initialized) return true;
    this.logWarning(
      `event skipped: SDK initialization ${this.#initialized ? 'failed' : 'has not started'}`,
    );
    return false;
  }
}
