import type { ClientInteraction } from '#game/core/client-interaction/client-interaction.ts';
import type { ClientPlatformDomainService } from '#game/core/client-interaction/client-platform-domain-service.ts';
import type { SoundInteractor } from '#game/core/sound/sound-interactor.ts';
import type { GameCode } from './game-code.ts';
import type { GameInitTraceInteractor } from './game-init-trace-interactor.ts';

/** Takes the client from not loaded to a running game, stage by stage. */
export class GameClientLauncherDomainService {
  constructor(
    private readonly trace: GameInitTraceInteractor,
    private readonly platform: ClientPlatformDomainService,
    private readonly client: ClientInteraction,
    private readonly sound: SoundInteractor,
    private readonly code: GameCode,
    /** Gives the path of a downloaded client library, or nothing for the one of the package. */
    private readonly prepareClient: () => Promise<string | undefined>,
  ) {}

  /** The first stage that fails ends the start with its error. */
  async startGame(map: string): Promise<void> {
    const { trace, platform, client } = this;
    await trace.begin();
    const libraryPath = await trace.trace('prepare_client', this.prepareClient);
    await trace.setLibraryPath(libraryPath);
    await trace.trace('load_libs', () => platform.loadAllLibs());
    await trace.trace('init_interaction', async () => {
      // The client's first call must find every wrapper.
      await this.code.load();
      await client.initInteraction(libraryPath);
    });
    await trace.trace('init_game', () => platform.initGame(map));
    await trace.finish();
    await this.sound.syncAudioPausedAfterClientReady();
  }
}
