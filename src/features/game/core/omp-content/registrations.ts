/*
 * Registers the datasource as a factory, with its HTTP client and base URL found by name.
 */
import type { Registry } from '#core/di/locator.ts';
import { named } from '#core/di/named.ts';
import { GameObjectContentDatasource } from './game-object-content-datasource.ts';

export function registerOmpContent(it: Registry) {
  it.factory(GameObjectContentDatasource, [named.masterAuthorizedDio, named.shopUrl]);
}
