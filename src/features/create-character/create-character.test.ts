/*
 * Checks the name rules directly and the cubit through a started app whose back end is a table of
 * canned answers. The creation tests share `open`, which brings the cubit to an idle state with a
 * generated name, and then tap Create and look at the requests, the state and the reports.
 */
import { firstValueFrom } from 'rxjs';
import { expect, test } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { startApp } from '#test/start-app.ts';
import { CreateCharacterCubit } from './create-character-cubit.ts';
import { validateNames } from './name-validator.ts';
import { StarterSkinsInteractor } from './starter-skins-interactor.ts';

// The rows cover the order of the rules and their edges. "A2" is also too short, but digits are
// checked first. "Ёлка" fails because Ё lies outside the range А-Я. Lengths 10 and 11 make 21,
// which is still allowed; 11 and 11 make 22, and the last name gets the blame.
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

/**
 * A test's own answers are spread last, so they can replace the defaults.
 */
async function open(backEnd: Record<string, () => unknown>) {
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
      ...backEnd,
    },
  });
  // Has to come before the cubit is requested, whose constructor throws without skins.
  await getIt.get(StarterSkinsInteractor).load();
  const cubit = getIt.get(CreateCharacterCubit);
  // The last name arrives in the same change that makes the cubit idle; a tap before that would be
  // ignored.
  await expect.poll(() => cubit.state.lastName).toBe('Lima');
  return { app, cubit };
}

test('a character is created once, even when it cannot be noted down', async () => {
  const { app, cubit } = await open({ 'POST /api/v1/characters': () => ({ account_key: 'key' }) });
  getIt.get(GameInitDataInteractor).updateAccountKey = () => Promise.reject(new Error('full'));

  // The second tap finds the creation running, the third finds it finished and still locked, so
  // one POST is expected. It carries 217 although the back end lists 218 first, because the
  // configured order decides the default skin.
  await Promise.all([cubit.onTapCreateCharacter(), cubit.onTapCreateCharacter()]);
  await cubit.onTapCreateCharacter();
  const posts = app.requests.filter(({ method }) => method === 'POST');
  expect(await Promise.all(posts.map((it) => it.text()))).toEqual([
    '{"username":"Ana_Lima","sex":"female","ftue_start_skin":217}',
  ]);
  expect(cubit.state.character?.username).toBe('Ana_Lima');
  await expect.poll(() => app.reports.join()).toContain('Error creating character');
});

test('after a conflict or a lost answer the game server knows whether the character exists', async () => {
  // Read anew at each GET: empty at first, so the conflict reaches the user, and filled before the
  // second tap, which then yields the existing character.
  const existing: unknown[] = [];
  const { cubit } = await open({
    'POST /api/v1/characters': () =>
      Response.json({ error: { code: 'ALREADY_EXIST' } }, { status: 409 }),
    'GET /api/v1/characters': () => existing,
  });
  // firstValueFrom subscribes at once, so the error cannot pass before the test listens.
  const told = firstValueFrom(cubit.eventStream);
  await cubit.onTapCreateCharacter();
  expect(await told).toMatchObject({ type: { code: 'ALREADY_EXIST' } });
  existing.push({ username: 'Eva_Reis', sex: 'female', account_key: 'key', ftue_start_skin: 225 });
  await cubit.onTapCreateCharacter();
  expect(cubit.state.character).toMatchObject({ username: 'Eva_Reis', startSkinObjectId: 225 });
  expect(getIt.get(GameInitDataInteractor).data).toMatchObject({
    nickname: 'Eva_Reis',
    accountKey: 'key',
  });
});
