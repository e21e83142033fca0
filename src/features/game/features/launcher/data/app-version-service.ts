import type { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { ClientService } from '#game/core/client-interaction/client-service.ts';

/** Tells the client which build of the application it runs in. */
export class AppVersionService extends ClientService {
  protected override readonly logSource = 'appVersion';

  constructor(
    client: ClientInteraction,
    private readonly versionCode: number,
  ) {
    super(client, 'launcher');
  }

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
