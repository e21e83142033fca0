/*
 * Registers what the main flow needs beyond the first screen: downloads, integrity checks, the
 * tutorial cache, the direct client and the flow's own classes. `mainFlowRoute` waits for the
 * returned promise before it hands over the page, so the page can resolve these classes as soon as
 * it renders.
 */
import { getIt } from '#core/di/get-it.ts';
import type { Registry } from '#core/di/locator.ts';
import { registerFileDownload } from '#core/file-download/registrations.ts';
import { registerFileIntegrityCheck } from '#core/file-integrity-check/registrations.ts';
import { MainCacheDownloadInteractor } from '#core/game-file-download/main-cache-download-interactor.ts';
import { registerGameFileDownload } from '#core/game-file-download/registrations.ts';
import { registerTutorialCache } from '#core/tutorial-cache/registrations.ts';
import { TutorialCacheInteractor } from '#core/tutorial-cache/tutorial-cache-interactor.ts';
import { DirectClientInteractor } from '#features/direct-client/direct-client-interactor.ts';
import { registerDirectClient } from '#features/direct-client/registrations.ts';
import { ClientLibrary, MainCache, TutorialPack } from '#game/core/bootstrap/game-content.ts';
import { registerMainFlow } from './registrations.ts';

/**
 * The game asks for its content by the names on the left, and the application's interactors
 * answer. Each factory just looks the interactor up, so how long an instance lives is decided
 * where the interactor itself is registered.
 */
function registerGameContent(it: Registry) {
  it.factory(MainCache, (get) => get(MainCacheDownloadInteractor));
  it.factory(TutorialPack, (get) => get(TutorialCacheInteractor));
  it.factory(ClientLibrary, (get) => get(DirectClientInteractor));
}

/** Adds the main flow and the game's files, of which the first screen needs nothing. */
export function installMainFlow(): Promise<void> {
  return getIt.build(
    registerFileDownload,
    registerFileIntegrityCheck,
    registerGameFileDownload,
    registerTutorialCache,
    registerDirectClient,
    registerGameContent,
    registerMainFlow,
  );
}
