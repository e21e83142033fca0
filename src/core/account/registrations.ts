/*
 * Registers the account's repository and the interactor on top of it; the tokens stand in the
 * order of the constructors' arguments, client before base URL.
 */
import { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import type { Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { AccountInteractor } from './account-interactor.ts';
import { AccountRepository } from './account-repository.ts';

export function registerAccount(it: Registry) {
  it.lazySingleton(AccountRepository, [named.masterAuthorizedDio, named.apiBaseUrl]);
  it.lazySingleton(AccountInteractor, [AccountRepository, AccountStoreRepository]);
}
