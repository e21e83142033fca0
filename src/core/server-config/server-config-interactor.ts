/*
 * Subscribes to language changes on construction and has the repository fetch the links again for
 * each new language, until `dispose` ends the subscription.
 */
import type { Subscription } from 'rxjs';
import type { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import type { ServerConfigRepository } from './server-config-repository.ts';

/** Keeps the external links in the game's language. */
export class ServerConfigInteractor {
  readonly #subscription: Subscription;

  constructor(initData: GameInitDataInteractor, config: ServerConfigRepository) {
    // The promise can be dropped, since the repository logs a failed fetch itself.
    this.#subscription = initData.languageChangedStream.subscribe(
      (language) => void config.forceSyncExternalLinks(language),
    );
  }

  dispose(): void {
    this.#subscription.unsubscribe();
  }
}
