import { distinctUntilChanged, filter, type Subscription } from 'rxjs';
import { EventChannel } from '#platform/channels/event-channel.ts';
import { systemUi } from '#platform/device/system-ui.ts';

/** Locks the screen to the landscape side on which the device is held; upright changes nothing. */
export function followDeviceOrientation(): Subscription {
  return new EventChannel('device_orientation')
    .events({ useSensor: true, defaultOrientation: 'portraitUp' })
    .pipe(
      filter((side) => side === 'landscapeLeft' || side === 'landscapeRight'),
      distinctUntilChanged(),
    )
    .subscribe({
      next: (side) => void systemUi.setPreferredOrientations([side]),
      // A device without the sensor keeps its screen as it is.
      error: () => {},
    });
}
