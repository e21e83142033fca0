import { expect, test } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { startApp } from '#test/start-app.ts';
import { CreateCharacterCubit } from './create-character-cubit.ts';
import { validateNames } from './name-validator.ts';
import { StarterSkinsInteractor } from './starter-skins-interactor.ts';

test.each([
  ['Jean-Luc', 'Ябс', undefined, undefined],
  ['', 'A2', 'empty', 'digits'],
  ['Ab', 'abcd', 'length', 'characters'],
  ['Ёлка', 'A'.repeat(19), 'characters', 'length'],
  ['A'.repeat(10), 'A'.repeat(11), undefined, undefined],
  ['A'.repeat(11), 'A'.repeat(11), undefined, 'totalLength'],
])('the names "%s" and "%s"', (first, last, firstName, lastName) => {
  expect(validateNames(first, last)).toEqual({ firstName, lastName });
});

test('a character is created once, even when it cannot be noted down', async () => {
  const skin = (zezEdeduvAd: number, gender: string) => ({
    id: gender,
    zezEdeduvAd,
    gender,
    icon: { url: 'a.webp' },
  });
  const app = await startApp({
    backEnd: {
      'GET /api/v1/content/game_objects': () => [skin(218, 'male'), skin(217, 'female')],
      'GET /api/v1/characters/usernames/random': () => ({ username: 'Ana_Lima_Jr' }),
      'POST /api/v1/characters': () => ({ account_key: 'key' }),
    },
  });
  await getIt.get(StarterSkinsInteractor).load();
  getIt.get(GameInitDataInteractor).updateAccountKey = () => Promise.reject(new Error('full'));
  const cubit = getIt.get(CreateCharacterCubit);
  await expect.poll(() => cubit.state.lastName).toBe('Lima');

  await Promise.all([cubit.onTapCreateCharacter(), cubit.onTapCreateCharacter()]);
  await cubit.onTapCreateCharacter();
  const posts = app.requests.filter(({ method }) => method === 'POST');
  expect(await Promise.all(posts.map((it) => it.text()))).toEqual([
    '{"username":"Ana_Lima","sex":"female","ftue_start_skin":217}',
  ]);
  expect(cubit.state.creationState).toBe('created');
  await expect.poll(() => app.reports.join()).toContain('Error creating character');
});
