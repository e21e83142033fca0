/*
 * Tells the registry how to build the classes behind the server's links, backgrounds and legal
 * pages. The dependencies of each are listed in the order in which its constructor takes them.
 */
import type { Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { LaunchUrlUtil } from '#core/launch-url/launch-url-util.ts';
import { LanguagePrefRepository } from '#core/locale/language-pref-repository.ts';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { ServerConfigInteractor } from './server-config-interactor.ts';
import { ServerConfigRepository } from './server-config-repository.ts';
import { TermsInteractor } from './terms-interactor.ts';

export function registerServerConfig(it: Registry) {
  it.lazySingleton(ServerConfigRepository, [
    named.masterAnonymousDio,
    named.apiBaseUrl,
    SharedPrefsService,
  ]);
  // It works through the subscription that its constructor makes, so links follow the language
  // only once an instance exists.
  it.singleton(ServerConfigInteractor, [GameInitDataInteractor, ServerConfigRepository]);
  it.factory(TermsInteractor, [
    ServerConfigRepository,
    LanguagePrefRepository,
    LaunchUrlUtil,
    named.isPlay,
  ]);
}
