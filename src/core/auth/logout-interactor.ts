import { Loggable } from '#core/log/loggable.ts';
import type { PushDeviceRegistration } from '#core/push-notifications/push-device-registration.ts';
import type { AuthRepository } from './auth-repository.ts';

/** The sign-out that the player asks for. It never fails. */
export class LogoutInteractor extends Loggable {
  protected override readonly logSource = 'auth';

  constructor(
    private readonly auth: AuthRepository,
    private readonly pushes: PushDeviceRegistration,
  ) {
    super();
  }

  async logout(): Promise<void> {
    await this.pushes.unregisterCurrentDevice();
    await this.auth.logout();
    this.logInfo('[LogoutInteractor] logged out');
  }
}
