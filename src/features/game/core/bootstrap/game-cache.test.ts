import { BehaviorSubject } from 'rxjs';
import { expect, test } from 'vitest';
import { CacheValidationInteractor } from './cache-validation-interactor.ts';
import type { GameCacheTarget } from './game-cache-target.ts';
import { GameCacheTargetInteractor } from './game-cache-target-interactor.ts';
import type { GameLaunchPhase } from './game-launch-interactor.ts';
import { GameModeService } from './game-mode-service.ts';

const server = (gameMap?: string): GameCacheTarget => ({ kind: 'server', gameMap });

/** A client that was launched for a target, and the game's files beside it. */
function gameOf(launchedTarget?: GameCacheTarget) {
  const log: string[] = [];
  const isReady = new BehaviorSubject(false);
  const phase = new BehaviorSubject<GameLaunchPhase>('idle');
  const isLoaded = new BehaviorSubject(false);
  const selected: { map?: string; pack: () => Promise<void> } = { pack: async () => {} };
  const mainCache = {
    get isReady() {
      return isReady.value;
    },
    readyStream: isReady,
    async recheck() {
      log.push('recheck');
    },
  };
  const launch = { phaseStream: phase, isInitialLoadCompletedStream: isLoaded, launchedTarget };
  const analytics = {
    logEvent: (name: string, parameters: object) =>
      log.push(`${name} ${JSON.stringify(parameters)}`),
  };
  const client = {
    callMethod: async (method: string, args?: unknown) =>
      log.push(args ? `${method} ${JSON.stringify(args)}` : method),
  };
  const target = new GameCacheTargetInteractor(
    mainCache,
    { ensureReady: () => selected.pack() },
    () => selected.map,
    launch,
    new GameModeService(client as never),
    analytics as never,
  );
  const validation = new CacheValidationInteractor(mainCache, target, launch, analytics as never);
  return { log, isReady, phase, isLoaded, selected, target, validation };
}

test('the first target is the selected server and stays; a switch is reported once', async () => {
  const { log, selected, target } = gameOf();
  expect(target.currentTarget).toEqual(server());
  selected.map = 'island';
  expect(target.currentTarget).toEqual(server());
  target.onTutorialStatusConfirmed('inProgress');
  target.onTutorialStatusConfirmed('inProgress');
  expect(log).toEqual([
    'GameCacheSwitch {"game_cache_from":"velno_novo","game_cache_to":"hard_tutorial"}',
  ]);
  target.onTutorialStatusConfirmed('skipped');
  expect(target.currentTarget).toEqual(server('island'));
});

test('the tutorial is entered only when its content is there', async () => {
  const { log, selected, target } = gameOf();
  selected.pack = () => Promise.reject(new Error('no space'));
  await expect(target.requestTutorialEntry()).rejects.toThrow('no space');
  expect([target.currentTarget, log]).toEqual([server(), []]);
  selected.pack = async () => {};
  await target.requestTutorialEntry();
  expect(log.at(-1)).toBe('game:requestModeChange ["hard_tutorial"]');
});

test('in the tutorial the client hears once of each time that the main cache gets ready', () => {
  const { log, isReady, isLoaded } = gameOf({ kind: 'hardTutorial' });
  isReady.next(true);
  expect(log).toEqual([]);
  isLoaded.next(true);
  isReady.next(true);
  expect(log).toEqual(['game:onFullCacheReady']);
  isReady.next(false);
  isReady.next(true);
  expect(log).toHaveLength(2);
});

test('a refused cache is offered again only after it was checked anew', () => {
  const { log, isReady, isLoaded, validation } = gameOf(server());
  isReady.next(true);
  validation.onValidationFailed(1);
  isLoaded.next(true);
  expect(log).not.toContain('game:onFullCacheReady');
  isLoaded.next(false);
  isReady.next(false);
  isReady.next(true);
  expect(log.at(-1)).toBe('game:onFullCacheReady');
});

test('retries are counted until the client takes the cache, which a failed launch is not', () => {
  const { log, phase, isLoaded, validation } = gameOf(server('island'));
  const shown: unknown[] = [];
  validation.failureStream.subscribe((failure) => shown.push(failure?.reason));
  validation.retry();
  validation.onValidationFailed(1);
  validation.retry();
  validation.onValidationFailed(7);
  phase.next('initializing');
  phase.next('ready');
  expect(shown).toEqual([undefined, 'missing_file', undefined, 'unknown_7']);
  isLoaded.next(true);
  expect(shown.at(-1)).toBeUndefined();
  phase.next('initializing');
  phase.next('ready');

  const event = (name: string, retries: number, code?: string) =>
    `${name} ${JSON.stringify({
      source: 'ScreenDownload',
      validation_error_code: code,
      launched_cache: 'island',
      retry_count: retries,
    })}`;
  expect(log).toEqual([
    event('CacheValidationFailed', 0, 'missing_file'),
    event('CacheValidationRetry', 1, 'missing_file'),
    'recheck',
    event('CacheValidationFailed', 1, 'unknown_7'),
    event('CacheValidationRecovered', 1),
  ]);

  validation.onValidationFailed(0);
  phase.next('initializing');
  expect(shown.at(-1)).toBe('file_access');
  phase.next('ready');
  expect(shown.at(-1)).toBeUndefined();
});
