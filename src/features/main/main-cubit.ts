/*
 * Drives the main screen: it syncs the account's servers, follows the selected one, and on play
 * fetches the character, asks for access and checks the game files. The status in the state is the
 * thread between these steps: each sets its own, play starts only from 'ready', and a step that
 * ends late must not overwrite what a newer one has set. Failures are logged under a class for
 * each workflow and end in one place, which decides whether the player sees them. Server changes
 * arrive as publications of the shared selection, also those this class causes itself.
 */
import { lastValueFrom } from 'rxjs';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import type { AnalyticsUserDataRepository } from '#core/analytics/analytics-user-data-repository.ts';
import type { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { CharacterRepository } from '#core/character/character-repository.ts';
import { type AppError, ResponseContentError } from '#core/error/app-error.ts';
import { safeCall } from '#core/error/safe-call.ts';
import { toAppError } from '#core/error/to-app-error.ts';
import type { FileIntegrityInteractor } from '#core/file-integrity-check/file-integrity-interactor.ts';
import type {
  GameAccessDenied,
  GameAccessInteractor,
} from '#core/game-access/game-access-interactor.ts';
import type { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { DioException } from '#core/http/dio-exception.ts';
import type { ImageLoadInteractor } from '#core/image/image-load-interactor.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { ServerInfoEntity } from '#core/server/server-info-entity.ts';
import type { ServerSyncInteractor } from '#core/server/server-sync-interactor.ts';
import type { StarterSkinsInteractor } from '#features/create-character/starter-skins-interactor.ts';

/**
 * A class for each workflow lets the log tell which one failed, while the original error is
 * carried inside.
 */
class ServerSelectionWorkflowNonFatalException extends NonFatalException {}
class AccountServerSyncNonFatalException extends NonFatalException {}
class FetchCharacterNonFatalException extends NonFatalException {}
class GameFilesCheckNonFatalException extends NonFatalException {}

/**
 * Sent with the analytics events and given to the file calls as the place they come from.
 */
const source = 'ScreenPlay';

export type MainPageStatus =
  | 'checkingServers'
  | 'fetchingCharacter'
  | 'fetchingFileHashes'
  | 'verifyingGameFiles'
  | 'ready'
  | 'error';

export interface MainState {
  uid: string;
  selectedServer?: ServerInfoEntity;
  status: MainPageStatus;
  error?: AppError;
  /** The last check found nothing to download. */
  areFilesReady: boolean;
  /** The error leaves nothing but to try again or to leave. */
  showRetryDialog: boolean;
  /**
   * Set after this account's main server was assigned automatically, and dropped when another
   * server is selected.
   */
  showPrimaryServerTooltip: boolean;
  /** From 0 to 1. */
  verificationProgress?: number;
  isMaintenanceEnabled: boolean;
  /** An action of the player is under way, and the screen takes no other. */
  isOccupied: boolean;
  /**
   * Holds the outcome of the latest completed access check; undefined when it let the player in.
   */
  accessDenial?: GameAccessDenied;
}

/** The main screen: it finds the account's server and prepares the entry into the game. */
export class MainCubit extends BaseBloc<MainState> {
  constructor(
    private readonly accountStore: AccountStoreRepository,
    private readonly servers: ServerSyncInteractor,
    private readonly files: FileIntegrityInteractor,
    private readonly characters: CharacterRepository,
    private readonly initData: GameInitDataInteractor,
    private readonly analytics: AnalyticsInteractor,
    private readonly userData: AnalyticsUserDataRepository,
    private readonly starterSkins: StarterSkinsInteractor,
    private readonly images: ImageLoadInteractor,
    private readonly access: GameAccessInteractor,
  ) {
    super({
      uid: '',
      status: 'checkingServers',
      areFilesReady: false,
      showRetryDialog: false,
      showPrimaryServerTooltip: false,
      isMaintenanceEnabled: false,
      isOccupied: false,
    });
    // The hold belongs to the shared server selection, so an action that holds it from elsewhere
    // locks this screen too.
    this.listen('hold', servers.selection.isHeld, (isOccupied) => this.change({ isOccupied }));
    this.listen('maintenance', access.watchMaintenanceEnabled(), (isMaintenanceEnabled) =>
      this.change({ isMaintenanceEnabled }),
    );
    this.listen('verifyProgress', files.verifyProgressStream, ({ verified, total }) => {
      // A report that comes after the check has ended would bring the progress bar back. A total
      // of zero is skipped because it can't be divided by; 30 of 120 files gives 0.25.
      if (this.state.status === 'verifyingGameFiles' && total > 0) {
        this.change({ verificationProgress: verified / total });
      }
    });
    this.listen(
      'selectedServerInfo',
      servers.selection.selectedServerInfo,
      (server) => void this.#onSelectedServer(server),
    );
    // Started after the listeners are in place, so that a server selected during the sync is
    // noticed.
    void this.#syncAccountAndServerData();
  }

  logEvent(type: AnalyticsEventType, parameters = {}): void {
    // Parameters come last, so a caller may replace the source.
    this.analytics.logEvent(type, { source, ...parameters });
  }

  /** The screen takes no taps until the action has ended; none begins while another is under way. */
  occupy(action: () => Promise<void>): Promise<void> {
    return this.servers.selection.hold(action);
  }

  /** True when the way is free. A failed check of the files is no obstacle: the loading page checks again. */
  async preparePlay(language: string): Promise<boolean> {
    // Logged before the status is looked at, so taps that lead nowhere are counted too.
    this.logEvent(AnalyticsEventType.buttonTapPlay);
    if (this.state.status !== 'ready') return false;
    // The caller reads this flag after a true answer, and the file check may be skipped or fail.
    // An old true would then pass for a fresh result.
    this.change({ areFilesReady: false });
    if (!(await this.#fetchCharacter())) return false;
    if (!(await this.#checkGameAccess(language)) || this.isClosed) return false;
    // It takes long, and the session may end meanwhile: the next one's screen isn't held up.
    const isGone = lastValueFrom(this.stream, { defaultValue: undefined });
    if (this.state.selectedServer?.character) {
      // Closing the cubit completes its stream, which ends the wait even though the check is still
      // running. The default value keeps lastValueFrom from rejecting when the stream ends without
      // a value.
      await Promise.race([this.#checkGameFiles(), isGone]);
    }
    // The race may have been won by the closing, and then nobody should go on into the game.
    return !this.isClosed;
  }

  retry(): void {
    // Both run side by side. With a server selected, the character step sets its own status right
    // away, so the end of the sync leaves the status alone; with none, that step returns at once
    // and the sync decides.
    void this.#syncAccountAndServerData();
    void this.#fetchCharacter();
  }

  showError(error: AppError, showRetryDialog = false): void {
    // The progress is cleared here because a failed verification never reaches the line that
    // normally does it.
    this.change({ status: 'error', error, showRetryDialog, verificationProgress: undefined });
  }

  clearErrorState(): void {
    // Also the normal end of a successful step, as it is what puts the status back to 'ready'.
    this.change({ status: 'ready', error: undefined, showRetryDialog: false });
  }

  dismissPrimaryServerTooltip(): void {
    this.change({ showPrimaryServerTooltip: false });
  }

  dismissAccessDenial(): void {
    this.change({ accessDenial: undefined });
  }

  /** A request that ended with its session is no error here: the sign-in screen is on its way. */
  #fail(original: unknown, showRetryDialog?: boolean): void {
    if (original instanceof DioException && original.kind === 'cancel') return;
    // An undefined flag falls back to showError's default, so no retry dialog is asked for.
    this.showError(toAppError(original), showRetryDialog);
  }

  async #syncAccountAndServerData(): Promise<void> {
    // The uid stays an empty string when the store has no account.
    const uid = this.accountStore.getAccountUuid() ?? '';
    this.change({ uid, status: 'checkingServers', showRetryDialog: false });
    this.logEvent(AnalyticsEventType.serverRecommendSyncStart);
    try {
      let error: string | undefined;
      const isClean = await this.servers.syncSelectedServer((failure) => {
        // Several failures may be reported during one sync; the first is kept for the analytics
        // event.
        error ??= String(failure);
      });
      const server_id = this.servers.selection.getSelectedServer()?.serverId;
      if (isClean) this.logEvent(AnalyticsEventType.serverRecommendSyncSuccess, { server_id });
      else this.logEvent(AnalyticsEventType.serverRecommendSyncFailed, { error });
      // A sync with reported failures still frees the screen. Only one that throws leads to the
      // retry dialog.
      this.#finishChecking();
    } catch (original) {
      this.logHandle(
        new AccountServerSyncNonFatalException({ original }),
        '[MainCubit] Error syncing account and server data',
      );
      this.logEvent(AnalyticsEventType.serverRecommendSyncFailed, { error: String(original) });
      this.#fail(original, true);
    }
  }

  async #onSelectedServer(given: ServerInfoEntity): Promise<void> {
    this.files.invalidateCache();
    // The same server is published again when its mark changes, and that must not restart the
    // check or hide the tooltip. The first publication counts as another server, since nothing was
    // selected before.
    const isAnother = given.serverId !== this.state.selectedServer?.serverId;
    this.change({
      selectedServer: given,
      ...(isAnother && {
        status: 'checkingServers',
        areFilesReady: false,
        showPrimaryServerTooltip: false,
      }),
    });
    try {
      // The new mark comes back here as a publication of its own.
      await Promise.all([this.#autoAssignPrimary(given), this.#applyServer(given)]);
      // The player may have chosen again meanwhile. If server 4 finishes after server 5 was
      // picked, the status now belongs to 5 and is left alone.
      if (given.serverId === this.state.selectedServer?.serverId) this.#finishChecking();
    } catch (original) {
      this.logHandle(
        new ServerSelectionWorkflowNonFatalException({ original }),
        '[MainCubit] Error during server selection workflow',
      );
      // Keeps the flag as it stands, so a retry dialog already asked for by a failed sync isn't
      // turned into a plain error.
      this.#fail(original, this.state.showRetryDialog);
    }
  }

  /** Play, or an error, may have taken the screen over meanwhile. */
  #finishChecking(): void {
    if (this.state.status === 'checkingServers') this.clearErrorState();
  }

  /** An account with a character has a main server. The player is told of it once. */
  async #autoAssignPrimary(server: ServerInfoEntity): Promise<void> {
    const list = this.servers.getServers() ?? [];
    if (list.length === 0 || !(server.characterExists || server.character)) return;
    // The given server is looked at beside the list because the two copies can differ. This also
    // stops the round that the new mark starts by being published.
    if ([server, ...list].some(({ isPrimary }) => isPrimary)) return;
    const { selection } = this.servers;
    await safeCall(async () => {
      await this.servers.setServerPrimaryStatus(true, server.serverId);
      if (selection.isPrimaryServerTooltipShown) return;
      // Recorded before it is shown: if recording fails, the tooltip stays hidden instead of
      // coming up again each time.
      await selection.markPrimaryServerTooltipShown();
      this.change({ showPrimaryServerTooltip: true });
    });
  }

  async #applyServer(server: ServerInfoEntity): Promise<void> {
    const { character } = server;
    // The two updates don't depend on each other. Without a character the second entry is
    // undefined, which Promise.all accepts, and the account key is left as it was.
    await Promise.all([
      this.initData.applyServer(server, character),
      character && this.initData.updateAccountKey(character.accountKey),
    ]);
  }

  /** False when it failed, or when there is no server to ask. */
  async #fetchCharacter(): Promise<boolean> {
    // Kept to compare with after the request, when the selection may have moved on.
    const asked = this.state.selectedServer;
    if (!asked) return false;
    // Without an address there is nowhere to send the request, so the server's data is reported as
    // faulty.
    if (asked.apiUrl === undefined) {
      this.showError(new ResponseContentError());
      return false;
    }
    this.change({ status: 'fetchingCharacter', showRetryDialog: false });
    try {
      this.logEvent(AnalyticsEventType.getCharacterStart);
      const character = await this.characters.getCharacter(asked);
      this.logEvent(AnalyticsEventType.getCharacterSuccess);
      // Read again, since the entry may have been renewed during the request, for instance with a
      // main mark, and the character must be added to that newer copy. An answer for a server no
      // longer selected is dropped.
      const server = this.state.selectedServer;
      if (this.isClosed || server?.serverId !== asked.serverId) return false;
      // An undefined character is stored as well, so one that no longer exists is forgotten.
      this.servers.selection.setCharacter(server.serverId, character);
      this.change({ selectedServer: { ...server, character } });
      await this.userData.saveCharId(character?.charId);
      await this.#applyServer({ ...server, character });
      // Creation comes next for such a player and can't work without skins, so a failed load fails
      // the whole step.
      if (!character) await this.#loadStarterSkins();
      this.clearErrorState();
      return true;
    } catch (original) {
      this.logHandle(
        new FetchCharacterNonFatalException({ original }),
        '[MainCubit] Error fetching selected server character',
      );
      this.logEvent(AnalyticsEventType.getCharacterFailed, { error: String(original) });
      this.#fail(original);
      return false;
    }
  }

  /** With their pictures, at the sizes at which the creation of a character draws them. */
  async #loadStarterSkins(): Promise<void> {
    const skins = await this.starterSkins.load();
    // Sets keep a picture shared by several skins from being requested twice. Pictures that fail
    // to load are only logged, unlike a failed load of the skins above.
    await Promise.all([
      this.images.prefetchForCanvasBox(new Set(skins.map((skin) => skin.imageUrl)), 1308),
      this.images.prefetchForCanvasBox(new Set(skins.map((skin) => skin.iconUrl)), 193),
    ]).catch((error) => this.logWarning('[MainCubit] starter skin image prefetch failed', error));
  }

  async #checkGameAccess(language: string): Promise<boolean> {
    const server = this.state.selectedServer;
    if (!server) return false;
    // The character's id is undefined for a player who has yet to create one.
    const accessDenial = await this.access.check(
      server.serverId,
      server.character?.charId,
      language,
    );
    if (accessDenial) {
      this.logEvent(AnalyticsEventType.playAccessDenied, {
        server_id: server.serverId,
        reason: accessDenial.message ? 'backend_message' : 'default',
      });
    }
    // An allowed answer clears the denial of an earlier attempt.
    this.change({ accessDenial });
    return !accessDenial;
  }

  async #checkGameFiles(): Promise<void> {
    this.change({ status: 'fetchingFileHashes' });
    try {
      // Results kept from an earlier check are dropped first, so this one doesn't rest on them.
      this.files.invalidateCache();
      await this.files.fetchFileHashes(source);
      // Must come before the verification starts, because the progress listener ignores reports
      // under any other status.
      this.change({ status: 'verifyingGameFiles' });
      await this.files.verifyLocalFiles(source);
      // Ready means an empty download list; a single listed file makes it false and has the
      // derived cache deleted.
      const areFilesReady = this.files.getDownloadListFiles().files.length === 0;
      // What was derived from the old files goes before they change.
      if (!areFilesReady) await this.files.deleteCacheFiles(source);
      this.change({ status: 'ready', areFilesReady, verificationProgress: undefined });
    } catch (original) {
      this.logHandle(
        new GameFilesCheckNonFatalException({ original }),
        '[MainCubit] Error checking game files',
      );
      // The error isn't passed on, so preparePlay still answers true, with areFilesReady left at
      // the false it set at the start.
      this.#fail(original);
    }
  }
}
