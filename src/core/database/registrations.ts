import type { Registry } from '#core/di/locator.ts';
import { AppDatabase } from './app-database.ts';

export function registerDatabase(it: Registry) {
  it.singleton(AppDatabase, () => new AppDatabase('app.db'));
}
