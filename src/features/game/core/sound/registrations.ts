/*
 * Wires up the client's sounds. `SoundInteractor` has to be a single instance, because it
 * remembers the pause state last sent; the observer must still be started after it is obtained.
 */
import type { Registry } from '#core/di/locator.ts';
import { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import { AppLifecycle } from '#platform/device/app-lifecycle.ts';
import { GameSoundLifecycleObserver } from './game-sound-lifecycle-observer.ts';
import { SoundInteractor } from './sound-interactor.ts';
import { SoundService } from './sound-service.ts';

export function registerSound(it: Registry) {
  it.factory(SoundService, [ClientInteraction]);
  it.lazySingleton(SoundInteractor, [SoundService]);
  it.lazySingleton(GameSoundLifecycleObserver, [SoundInteractor, AppLifecycle]);
}
