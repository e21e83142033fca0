import { filter, type Observable } from 'rxjs';
import { EventChannel } from '../channels/event-channel.ts';

/** The addresses that open the application, the one that launched it first. */
export const appLinks: Observable<string> = new EventChannel('app_links')
  .events()
  .pipe(filter((link) => typeof link === 'string'));
