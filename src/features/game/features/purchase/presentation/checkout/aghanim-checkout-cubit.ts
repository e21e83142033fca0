import { timer } from 'rxjs';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import type { CheckoutEnd } from '#game/core/purchase/domain/aghanim-interactor.ts';
import type { UrlLauncher } from '#platform/device/url-launcher.ts';
import type { WebView, WebViewEvent } from '#platform/device/web-view.ts';

class AghanimLoadNonFatalException extends NonFatalException {}

interface CheckoutState {
  readonly isLoading: boolean;
  /** The client loads again, below a screen that covers the game. */
  readonly isCovered: boolean;
  /** The checkout's address, once its load was asked for. */
  readonly url?: string;
  /** Set once, when the checkout is over. */
  readonly end?: CheckoutEnd;
}

/** The time that the web view is given to settle. */
const settleTime = 100;

/** A checkout names the return address in its own query, which is no payment yet. */
function isReturnAddress(address: string): boolean {
  const url = URL.parse(address);
  // A data or script address is a text, and no place to return to.
  if (!url?.href.startsWith(`${url.protocol}//`)) return url?.protocol === 'tavermo:';
  return [url.protocol, url.host, url.pathname].some((part) => part.includes('tavermo'));
}

const isSecure = (address: string) => URL.parse(address)?.protocol === 'https:';

/** One visit to the payment provider's page; its navigations tell whether the player has paid. */
export class AghanimCheckoutCubit extends BaseBloc<CheckoutState> {
  protected override readonly logSource = 'aghanim';
  #productId = '';

  constructor(
    private readonly view: WebView,
    private readonly analytics: AnalyticsInteractor,
    private readonly launcher: UrlLauncher,
    launch: GameLaunchInteractor,
  ) {
    super({ isLoading: true, isCovered: false });
    this.listen('clientLoading', launch.loadingScreenOverGameStream, (isCovered) =>
      this.change({ isCovered }),
    );
  }

  open(productId: string, url: string): void {
    this.#productId = productId;
    this.#logEvent(AnalyticsEventType.aghanimPaymentStart);
    if (!isSecure(url)) {
      this.#fail(new Error('The checkout has no https address'));
      return;
    }
    this.cancelOnDispose(
      this.view.events.subscribe({
        next: this.#onEvent,
        error: (error) => this.#fail(error, 'left'),
      }),
      'webView',
    );
    const created = this.view.create();
    created.catch(this.#fail);
    this.change({ url });
    this.#afterSettling('load', () => created.then(() => this.view.load(url)).catch(this.#fail));
  }

  /** The view lies over all pages: it gives way to a loading screen, and while it has nothing to show. */
  place(bounds: DOMRectReadOnly): void {
    const { isLoading, isCovered, end } = this.state;
    this.view.place(bounds, !isLoading && !isCovered && !end).catch(this.#report);
  }

  /** Through the provider's pages, and then out. */
  async back(): Promise<void> {
    const { view } = this;
    const cancel = () => this.#end('left', AnalyticsEventType.aghanimPaymentUserCanceled);
    if (!(await view.canGoBack().catch(() => false))) return cancel();
    await view.goBack().catch(this.#report);
    this.#afterSettling('back', async () => {
      const url = await view.currentUrl();
      const isBlank = !url || url === 'about:blank' || url.includes('localhost/warmup');
      if (isBlank && !(await view.canGoBack())) cancel();
    });
  }

  refresh(): void {
    this.#logEvent(AnalyticsEventType.aghanimPaymentRefreshTapped);
    this.view.reload().catch(this.#report);
  }

  openInBrowser(): void {
    this.#logEvent(AnalyticsEventType.aghanimPaymentOpenInBrowserTapped);
    const url = URL.parse(this.state.url ?? '');
    if (url) this.launcher.launch(url).catch(this.#report);
  }

  override async close(): Promise<void> {
    if (!this.state.end) this.#closeView();
    await super.close();
  }

  readonly #onEvent = (event: WebViewEvent): void => {
    if (event.type === 'resourceError') {
      this.#logEvent(AnalyticsEventType.aghanimPaymentPageLoadFailed, event.description);
      return;
    }
    const isReturn = isReturnAddress(event.url);
    if (event.type === 'navigationRequest') {
      this.view.decide(event.id, !isReturn && isSecure(event.url)).catch(this.#report);
    } else {
      const isLoading = event.type === 'pageStarted';
      this.change({ isLoading });
      if (!isLoading) this.#logEvent(AnalyticsEventType.aghanimPaymentPageLoaded);
    }
    // A view doesn't ask before a form's navigation, so its pages are tested too.
    if (isReturn) this.#end('paid', AnalyticsEventType.aghanimPaymentSuccess);
  };

  #end(end: CheckoutEnd, event: AnalyticsEventType, error?: string): void {
    if (this.isClosed || this.state.end) return;
    this.#logEvent(event, error);
    this.change({ end });
    // Not only with the page, which is still on its way out when the player tries again: there is
    // one view for all, and it would be the next checkout's.
    this.#closeView();
  }

  #closeView(): void {
    this.view.close().catch(this.#report);
  }

  #afterSettling(key: string, step: () => Promise<unknown>): void {
    this.listen(key, timer(settleTime), () => void step().catch(this.#report));
  }

  readonly #report = (original: unknown): void =>
    this.logHandle(
      new AghanimLoadNonFatalException({ original }),
      '[AghanimInteractor] Unexpected error during purchase',
    );

  readonly #fail = (error: unknown, end: CheckoutEnd = 'failed'): void => {
    this.#report(error);
    this.#end(end, AnalyticsEventType.aghanimPaymentPageLoadFailed, String(error));
  };

  #logEvent(type: AnalyticsEventType, error?: string): void {
    this.analytics.logEvent(type, { product_id: this.#productId, ...(error && { error }) });
  }
}
