import type { DeviceIdInteractor } from '#core/device-id/device-id-interactor.ts';
import { Loggable } from '#core/log/loggable.ts';
import { percentileOf } from '#core/number/percentile-of.ts';
import type { LastApkFileInfo } from './last-apk-file-info.ts';

interface ApkRolloutResult {
  isEligible: boolean;
  reason: 'rolloutDisabled' | 'fullRollout' | 'inRolloutGroup' | 'outsideRolloutGroup';
  bucket?: number;
  percentage?: number;
  salt?: string;
}

/** Decides whether this device is among those that get a package yet. */
export class ApkRolloutDomainService extends Loggable {
  protected override readonly logSource = 'appIntegrity';

  constructor(private readonly deviceId: Pick<DeviceIdInteractor, 'getPureDeviceId'>) {
    super();
  }

  checkEligibility(rollout: LastApkFileInfo['rollout']): ApkRolloutResult {
    if (!rollout?.enabled) {
      this.logInfo('Rollout: disabled or absent → eligible');
      return { isEligible: true, reason: 'rolloutDisabled' };
    }
    const { percentage, salt } = rollout;
    if (percentage >= 100) {
      this.logInfo('Rollout: percentage >= 100 → eligible');
      return { isEligible: true, reason: 'fullRollout' };
    }
    const bucket = percentileOf(`${salt}:${this.deviceId.getPureDeviceId()}`);
    const isEligible = bucket < percentage;
    this.logInfo(
      `Rollout: bucket=${bucket}, percentage=${percentage}, salt=${salt} → ${isEligible ? 'eligible' : 'skipped'}`,
    );
    const reason = isEligible ? 'inRolloutGroup' : 'outsideRolloutGroup';
    return { isEligible, reason, bucket, percentage, salt };
  }
}
