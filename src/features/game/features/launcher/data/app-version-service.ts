/*
 * Sends the application's version code to the client over the launcher channel. The code is fixed
 * at construction, and LauncherWrapper triggers the sending when the client asks for it.
 */
import { ClientService } from '#game/core/client-interaction/client-service.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';

/** Tells the client which build of the application it runs in. */
export class AppVersionService extends ClientService {
  protected override readonly logSource = 'appVersion';

  constructor(
    client: PlayerClient,
    private readonly versionCode: number,
  ) {
    super(client, 'launcher');
  }

  /**
   * The promise is the one from callClient, which also gets the message to use if the call fails.
   */
  sendVersionCode(): Promise<void> {
    this.logDebug(`[AppVersionInteractor] launcher:requestVersionCode -> ${this.versionCode}`);
    this.logDebug(`[AppVersionService] call launcher:onVersionCode -> ${this.versionCode}`);
    return this.callClient(
      'onVersionCode',
      [this.versionCode],
      '[AppVersionService] error sending version code',
    );
  }
}
