import * as v from 'valibot';
import { MethodChannel } from '../channels/method-channel.ts';

/** The id that the system gave this application on this device; some devices have none. */
export async function loadAndroidId(): Promise<string | null> {
  return v.parse(v.nullable(v.string()), await new MethodChannel('android_id').invoke('getId'));
}
