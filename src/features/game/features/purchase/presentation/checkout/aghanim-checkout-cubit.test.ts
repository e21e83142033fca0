/*
 * Feeds web view events by hand into an open checkout and checks what comes of each address:
 * whether the view may load it, whether the checkout ends, and whether a success is logged. The
 * helper starts the app with a replaced event stream and records the decisions sent to the device.
 */
import { Subject } from 'rxjs';
import { expect, test } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { WebView, type WebViewEvent } from '#platform/device/web-view.ts';
import { startApp } from '#test/start-app.ts';
import { AghanimCheckoutCubit } from './aghanim-checkout-cubit.ts';

async function open(url: string) {
  const events = new Subject<WebViewEvent>();
  const decisions: unknown[] = [];
  const app = await startApp({
    device: { 'web_view decide': (args) => decisions.push(Object(args).allow) },
    standIns: [[WebView, { ...new WebView(), events }]],
  });
  const checkout = getIt.get(AghanimCheckoutCubit);
  checkout.open('gold', url);
  return { app, checkout, events, decisions };
}

test.each([
  ['https://pay.example/card?return=tavermo://done#tavermo', true, undefined],
  ['http://pay.example/card', false, undefined],
  ['javascript:alert("tavermo")', false, undefined],
  ['tavermo://done', false, 'paid'],
  ['https://pay.example/tavermo/done', false, 'paid'],
])('%s: loaded %s, end %s', async (url, isLoaded, end) => {
  const { app, checkout, events, decisions } = await open('https://pay.example/');
  // The address comes twice, as a request and as a started page, yet a payment may be logged only
  // once.
  events.next({ type: 'navigationRequest', id: 1, url });
  expect(checkout.state.end).toBe(end);
  events.next({ type: 'pageStarted', url });
  // The decision reaches the device asynchronously, so it is polled for.
  await expect.poll(() => decisions).toEqual([isLoaded]);
  const successes = app.events.filter(([type]) => type === 'AghanimPaymentSuccess');
  expect(successes).toHaveLength(end ? 1 : 0);
  await checkout.close();
});

test('a checkout without https ends unpaid at once', async () => {
  const { checkout } = await open('http://pay.example/');
  expect(checkout.state).toMatchObject({ isLoading: true, end: 'failed' });
});
