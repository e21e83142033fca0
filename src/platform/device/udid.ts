import * as v from 'valibot';
import { MethodChannel } from '../channels/method-channel.ts';

/** The platform's unique identifier of this device. */
export async function loadUdid(): Promise<string> {
  return v.parse(v.string(), await new MethodChannel('udid').invoke('get'));
}
