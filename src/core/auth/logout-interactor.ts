import { Loggable } from '#core/log/loggable.ts';
import type { PushDeviceRegistration } from '#core/push-notifications/push-device-registration.ts';
import type { AuthRepository } from './auth-repository.ts';

/** How long a sign-out waits until the push service has forgotten the device. */
const longestWait = 3000;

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
    const { session } = this.auth;
    const limit = AbortSignal.timeout(longestWait);
    await Promise.race([this.pushes.unregisterCurrentDevice(limit), aborted(limit)]);
    await this.auth.logout(session);
    this.logInfo('[LogoutInteractor] logged out');
  }
}

const aborted = (signal: AbortSignal) =>
  new Promise((resolve) => signal.addEventListener('abort', resolve));
