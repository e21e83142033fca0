import { filter, type Observable } from 'rxjs';
import { EventChannel } from '../channels/event-channel.ts';

/**
 * The addresses that open the application. The one that launched it reaches all who listen from the
 * start-up's same turn on.
 */
export const appLinks: Observable<string> = new EventChannel('app_links')
  .events()
  .pipe(filter((link) => typeof link === 'string'));
