/*
 * Registers the character classes as lazy singletons: the interactor is built from the repository,
 * the database access and the account store. Dependencies are listed in the order of the
 * constructor's parameters, which must be kept when either changes.
 */
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { AppDatabase } from '#core/database/app-database.ts';
import type { Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { CharacterRepository } from './character-repository.ts';
import { ServerCharacterDao } from './server-character-dao.ts';
import { ServerCharacterInteractor } from './server-character-interactor.ts';

export function registerCharacter(it: Registry) {
  it.lazySingleton(CharacterRepository, [named.masterAuthorizedDio, named.apiBaseUrl]);
  it.lazySingleton(ServerCharacterDao, [AppDatabase]);
  it.lazySingleton(ServerCharacterInteractor, [
    CharacterRepository,
    ServerCharacterDao,
    AccountStoreRepository,
  ]);
}
