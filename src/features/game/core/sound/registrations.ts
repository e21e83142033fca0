import type { Registry } from '../../../../core/di/locator.ts';
import { AppLifecycle } from '../../../../platform/device/app-lifecycle.ts';
import { ClientInteraction } from '../client-interaction/client-interaction.ts';
import { GameSoundLifecycleObserver } from './game-sound-lifecycle-observer.ts';
import { SoundInteractor } from './sound-interactor.ts';
import { SoundService } from './sound-service.ts';

export function registerSound(it: Registry) {
  it.factory(SoundService, (get) => new SoundService(get(ClientInteraction)));
  it.lazySingleton(SoundInteractor, (get) => new SoundInteractor(get(SoundService)));
  it.lazySingleton(
    GameSoundLifecycleObserver,
    (get) => new GameSoundLifecycleObserver(get(SoundInteractor), get(AppLifecycle)),
    { dispose: (observer) => observer.dispose() },
  );
}
