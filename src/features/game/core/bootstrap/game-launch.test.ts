import { beforeEach, expect, test } from 'vitest';
import { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';
import { GameClientLauncherDomainService } from './game-client-launcher-domain-service.ts';
import { GameCode } from './game-code.ts';
import { GameInitTraceInteractor } from './game-init-trace-interactor.ts';
import { GameLaunchInteractor } from './game-launch-interactor.ts';
import { GameLifecycleInteractor } from './game-lifecycle-interactor.ts';
import { LoadingGameService } from './loading-game-service.ts';

let steps: string[];
let failing: string | undefined;

beforeEach(() => {
  steps = [];
  failing = undefined;
});

/** A phone whose parts note what they are asked, and fail where the test says. */
function launchOf(version = '100') {
  const step = async (name: string) => {
    steps.push(name);
    if (name === failing) throw new Error(`${name} broke`);
  };
  const crashlytics = {
    setCustomKey: (key: string, value: unknown) => step(`${key}=${value}`),
    log: async () => {},
  };
  const prefs = new SharedPrefsService(localStorage);
  const launcher = new GameClientLauncherDomainService(
    new GameInitTraceInteractor(crashlytics as never, prefs, version),
    { loadAllLibs: () => step('libs'), initGame: (map: string) => step(`game ${map}`) } as never,
    { initInteraction: () => step('bridge') } as never,
    { syncAudioPausedAfterClientReady: () => step('sound') } as never,
    new GameCode(async () => {}),
    async () => undefined,
  );
  const loading = new LoadingGameService();
  const lifecycle = new GameLifecycleInteractor();
  const analytics = {
    logEvent: (event: string, parameters: object) =>
      steps.push([event, ...Object.values(parameters)].join(' ')),
  };
  const launch = new GameLaunchInteractor(
    loading,
    launcher,
    analytics as never,
    lifecycle,
    { onGameLaunched() {}, onGameStopped() {} },
    () => 'modern',
  );
  const phases: string[] = [];
  const flags = { isLoaded: false };
  launch.phaseStream.subscribe((phase) => phases.push(phase));
  launch.isInitialLoadCompletedStream.subscribe((is) => {
    flags.isLoaded = is;
  });
  return { launch, loading, lifecycle, phases, flags };
}

test('a start runs its stages in order and leaves its trace', async () => {
  const { launch, lifecycle } = launchOf();
  await launch.launch({ kind: 'server', gameMap: '../elsewhere' });
  expect(steps.filter((step) => !step.includes('_ms='))).toEqual([
    'FirstAttemptGameRunning ScreenLauncher',
    'game_init_first_launch_of_version=true',
    'game_init_version_attempt=1',
    'game_init_stage=prepare_client',
    'game_init_direct_client=false',
    'game_init_stage=load_libs',
    'libs',
    'game_init_stage=init_interaction',
    'bridge',
    'game_init_stage=init_game',
    'game velno_novo',
    'game_init_stage=done',
    'sound',
    'GameRunning ScreenLauncher modern',
  ]);
  expect(lifecycle.isGameRunning).toBe(true);
});

test('a failed start frees whoever waits, but the content does not count as taken', async () => {
  const { launch, lifecycle, phases, flags } = launchOf();
  failing = 'bridge';
  await expect(launch.launch({ kind: 'hardTutorial' })).rejects.toThrow('bridge broke');
  expect(phases).toEqual(['idle', 'initializing', 'ready']);
  expect([flags.isLoaded, lifecycle.isGameRunning]).toEqual([false, false]);
  expect(steps).toContain('game_init_stage=init_interaction_failed');
  expect(steps.at(-1)).toBe('GameStopped ScreenLauncher');

  failing = undefined;
  steps = [];
  await launch.launch({ kind: 'hardTutorial' });
  expect(steps).toContain('game_init_version_attempt=2');
  expect(steps).toContain('game_init_first_launch_of_version=true');
  expect(steps).toContain('game hard_tutorial');
});

test('the phase follows the loading screen of the client, not its first silence', async () => {
  const { launch, loading, phases, flags } = launchOf();
  loading.toggle(false);
  await launch.launch({ kind: 'server', gameMap: undefined });
  expect(phases.at(-1)).toBe('initializing');
  // The end of the first load must not look like a load over the game, not even for a moment.
  const overGame: boolean[] = [];
  launch.loadingScreenOverGameStream.subscribe((is) => overGame.push(is));
  loading.toggle(true);
  loading.toggle(false);
  expect([phases.at(-1), flags.isLoaded, overGame]).toEqual(['ready', true, [false]]);
  loading.toggle(true);
  expect([phases.at(-1), overGame]).toEqual(['initializing', [false, true]]);

  loading.toggle(false);
  await launch.launch({ kind: 'server', gameMap: undefined });
  loading.toggle(false);
  expect([phases.at(-1), flags.isLoaded]).toEqual(['initializing', false]);
});

test('bookkeeping that fails does not fail the start; a new version counts anew', async () => {
  failing = 'game_init_stage=load_libs';
  await launchOf('100').launch.launch({ kind: 'hardTutorial' });
  steps = [];
  await launchOf('101').launch.launch({ kind: 'hardTutorial' });
  expect(steps).toContain('game_init_version_attempt=1');
  await launchOf('101').launch.launch({ kind: 'hardTutorial' });
  expect(steps).toContain('game_init_first_launch_of_version=false');
});
