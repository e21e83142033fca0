/*
 * Checks how raw links become router paths, and that links which arrive before the router is ready
 * are held back and then emitted in order.
 */
import { expect, test } from 'vitest';
import {
  normalizeDeepLink,
  PushNotificationDeepLinkDomainService,
} from './push-notification-deep-link-domain-service.ts';

test.each([
  ['tavermo://halloween', '/halloween'],
  ['tavermo://shop?section=cases', '/shop?section=cases'],
  [' https://host/halloween/shop?a=1#b ', '/halloween/shop?a=1#b'],
  ['shop', 'shop'],
  ['tavermo:', undefined],
  [' ', undefined],
])('"%s" is the path %s', (link, path) => expect(normalizeDeepLink(link)).toBe(path));

test('links wait for the router in their order', () => {
  const links = new PushNotificationDeepLinkDomainService();
  const opened: string[] = [];
  links.deepLinkStream.subscribe((path) => opened.push(path));
  // The blank deeplink is passed over, and link wins over url because it stands earlier in the
  // service's list of keys.
  links.handleMessage({ deeplink: ' ', url: '/shop', link: '/map' });
  links.handleDeepLink('/phone');
  expect(opened).toEqual([]);
  links.markRouterReady();
  // The second call finds no queue left, so nothing is emitted twice.
  links.markRouterReady();
  links.handleDeepLink('/hud');
  expect(opened).toEqual(['/map', '/phone', '/hud']);
});
