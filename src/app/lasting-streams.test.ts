/*
 * Checks that two long-lived streams from the host survive trouble: push messages after an
 * unreadable one, and remote configuration changes after an error. Both tests start the app,
 * replace the host's listen function with one that records its listeners, and then play the host
 * by calling the recorded callbacks.
 */
import { expect, onTestFinished, test } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { Talker } from '#core/log/talker.ts';
import { PushNotificationsInteractor } from '#core/push-notifications/push-notifications-interactor.ts';
import { FirebaseRemoteConfigCustom } from '#core/remote-config/firebase-remote-config-custom.ts';
import type { PlatformHost } from '#platform/channels/platform-host.ts';
import { startApp } from '#test/start-app.ts';

/**
 * The arguments of one listen call. The tests use the channel name at the first place, onEvent at
 * the third and onError at the fourth.
 */
type Listening = Parameters<PlatformHost['listen']>;

/** Gives who listens to a channel now. */
function followListeners(name: string): () => Listening[] {
  const listeners = new Set<Listening>();
  // Replaces listen on the host in place, so it must run after startApp and before the stream
  // under test is subscribed. Other channels get a cancel function but are not recorded.
  Object.assign(window.platformHost ?? {}, {
    listen(...listening: Listening) {
      if (listening[0] === name) listeners.add(listening);
      return () => listeners.delete(listening);
    },
  });
  // A copy, so listeners that come or go during a loop don't change it.
  return () => [...listeners];
}

test('a push that is unreadable does not keep the later ones away', async () => {
  const shown: unknown[] = [];
  await startApp({ device: { 'local_notifications show': (it) => void shown.push(it) } });
  const listeners = followListeners('firebase/messaging/messages');
  getIt.get(PushNotificationsInteractor).start();
  for (const message of [{ data: 7 }, { notification: { title: 'Hello' } }]) {
    // The stream may listen anew after the unreadable message, so wait until one listener is there
    // before sending the next.
    await expect.poll(listeners).toHaveLength(1);
    for (const [, , onEvent] of listeners()) onEvent(message);
  }
  await expect.poll(() => shown).toMatchObject([{ title: 'Hello' }]);
});

test('changes of the remote configuration are heard after a failure, which reaches no listener', async () => {
  await startApp();
  const listeners = followListeners('firebase/remote_config/updates');
  const heard: unknown[] = [];
  // It takes errors as well as values, so an error that got through would break the exact
  // comparison below.
  const hear = (it: unknown) => heard.push(it);
  const changes = getIt
    .get(FirebaseRemoteConfigCustom)
    .changes.subscribe({ next: hear, error: hear });
  onTestFinished(() => changes.unsubscribe());
  for (const [, , , onError] of listeners()) onError({ code: 'unavailable', message: 'gone' });
  await expect.poll(listeners).toHaveLength(1);
  for (const [, , onEvent] of listeners()) onEvent({ updatedKeys: ['a'] });
  expect(heard).toEqual([{ updatedKeys: ['a'] }]);
  const logged = getIt.get(Talker).history.map(({ exception }) => String(exception));
  expect(logged).toContain('PlatformException(unavailable, gone)');
});
