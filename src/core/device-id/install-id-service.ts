import { v5 } from 'uuid';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';

const installIdKey = 'install_id';

class InstallIdGetNonFatalException extends NonFatalException {}

/** Names this installation: another one after the application's data was cleared. */
export class InstallIdService extends Loggable {
  protected override readonly logSource = 'installId';

  constructor(private readonly prefs: SharedPrefsService) {
    super();
  }

  async getInstallId(): Promise<string> {
    const known = this.getSyncInstallId();
    if (known) return known;
    const id = this.#generate();
    await this.prefs.save(installIdKey, id);
    return id;
  }

  /** Empty until `getInstallId` has created one. */
  getSyncInstallId(): string {
    return this.prefs.get(installIdKey, String, '');
  }

  #generate(): string {
    try {
      return crypto.randomUUID();
    } catch (error) {
      this.logHandle(
        new InstallIdGetNonFatalException({ original: error }),
        'Failed to generate UUID v4 with CryptoRNG',
      );
      return v5(String(Date.now()), v5.URL);
    }
  }
}
