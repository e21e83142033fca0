import { combineLatest } from 'rxjs';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { HudDeviceInfoService } from '../data/hud-device-info-service.ts';

interface HudDeviceInfoState {
  /** That of the last measurement that succeeded. */
  readonly ping?: number;
  readonly batteryLevel: number;
}

/** No layout shows this yet. The measuring is shared: whoever closes ends it for all. */
export class HudDeviceInfoCubit extends BaseBloc<HudDeviceInfoState> {
  constructor(private readonly service: HudDeviceInfoService) {
    super({ batteryLevel: -1 });
    service.start();
    this.listen(
      'deviceInfo',
      combineLatest([service.pingStream, service.batteryStream]),
      ([ping, batteryLevel]) => this.safeEmit({ ping: ping ?? this.state.ping, batteryLevel }),
    );
  }

  override close(): Promise<void> {
    this.service.stop();
    return super.close();
  }
}
