/*
 * Holds the state behind the choice of a server: the list with its pings, the countries it covers,
 * the server being looked at and the account's own. Opening takes the list that is already known;
 * after that a periodic refresh, the ping rotation, the shared selection and the characters feed
 * the same state. Changes that can take away a country or a marked server go through #show, which
 * makes the fields agree before they are emitted. Outcomes the page must act on leave as events,
 * either 'chosen' or an AppError.
 */
import { interval, Subject, switchMap } from 'rxjs';
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { EventsBloc } from '#core/bloc/events-bloc.ts';
import type { RequestState } from '#core/bloc/request-state.ts';
import type {
  ServerCharacterInteractor,
  ServerCharacters,
} from '#core/character/server-character-interactor.ts';
import { type CountryInfo, CountryRepository } from '#core/country/country-repository.ts';
import type { AppError } from '#core/error/app-error.ts';
import { toAppError } from '#core/error/to-app-error.ts';
import type { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { ServerInfoEntity } from '#core/server/server-info-entity.ts';
import type { ServerSyncInteractor } from '#core/server/server-sync-interactor.ts';
import type { PingResult, ServerPingUpdateService } from './server-ping-update-service.ts';

class ServerListSyncNonFatalException extends NonFatalException {}
class ServerUpdateNonFatalException extends NonFatalException {}
class ServerSelectionNonFatalException extends NonFatalException {}
class PrimaryServerNonFatalException extends NonFatalException {}

type Servers = readonly ServerInfoEntity[];

export interface ChooseServerState {
  requestState: RequestState;
  /** All of them, with the pings measured here. */
  servers: Servers;
  availableCountries: readonly CountryInfo[];
  selectedCountry?: CountryInfo;
  /** The one whose details are shown. */
  selectedServerId?: number;
  /** The account's own. */
  currentServerId?: number;
  /** A choice is under way, or a game, over which a link has opened this screen. */
  isSelecting: boolean;
  isSettingPrimary: boolean;
  characters: ServerCharacters;
}

/**
 * Without a selected country the list is empty. With "usa" selected, servers 4, 5 and 6 of that
 * country stay and a Brazilian server 1 drops out.
 */
export const listedServers = ({ servers, selectedCountry }: ChooseServerState) =>
  servers.filter(({ countryCode }) => selectedCountry && countryCode === selectedCountry.alpha3);

const find = (servers: Servers, id: number | undefined) => servers.find((it) => it.serverId === id);
const countryOf = CountryRepository.getCountryByCodeIso3166A3;

/** The servers by country, kept fresh while the player chooses one. */
export class ChooseServerBloc extends EventsBloc<ChooseServerState, 'chosen' | AppError> {
  protected override readonly logSource = 'chooseServer';

  /**
   * Each list sent through here starts the ping rotation anew on those servers. A Subject does not
   * replay, so the rotation has to be subscribed before the first list is sent.
   */
  readonly #pinged = new Subject<Servers>();

  constructor(
    private readonly sync: ServerSyncInteractor,
    private readonly pings: ServerPingUpdateService,
    private readonly country: { getCountryCode(): Promise<string> },
    private readonly initData: GameInitDataInteractor,
    private readonly analytics: AnalyticsInteractor,
    private readonly characters: ServerCharacterInteractor,
  ) {
    super({
      requestState: 'loading',
      servers: [],
      availableCountries: [],
      isSelecting: false,
      isSettingPrimary: false,
      characters: {},
    });
    // A result is merged into the list as it is when the result arrives, so a refresh in between
    // is not undone.
    this.listen('pingUpdates', pings.rotate(this.#pinged), (result) =>
      this.change({ servers: withPings(this.state.servers, [result]) }),
    );
    // The flag follows the shared selection instead of being set in select, so a hold taken
    // elsewhere also shows as a choice under way.
    this.listen('isSelecting', sync.selection.isHeld, (isSelecting) =>
      this.change({ isSelecting }),
    );
    // Comes after the subscriptions, because an async method runs at once up to its first await.
    // It catches its own failures, so the promise can be dropped.
    void this.#start();
  }

  logEvent(type: AnalyticsEventType, parameters = {}): void {
    this.analytics.logEvent(type, { source: 'ScreenChooseServer', ...parameters });
  }

  /**
   * The order matters: #show settles which servers are listed, and the rotation is then restarted
   * on exactly those. A highlighted server of another country loses its highlight.
   */
  changeCountry(selectedCountry: CountryInfo): void {
    this.#show({ selectedCountry });
    this.#restartPinging();
  }

  /** While a server is being chosen, its details stay. */
  highlight(server: ServerInfoEntity): void {
    if (this.state.isSelecting) return;
    this.logEvent(AnalyticsEventType.buttonTapSelectServer);
    this.change({ selectedServerId: server.serverId });
    // A server without an entry counts as not started. One that is loading, loaded or failed is
    // not asked again by a tap.
    const status = this.state.characters[server.serverId]?.syncStatus ?? 'notStarted';
    if (status === 'notStarted') void this.characters.syncCharactersForServers([server]);
  }

  /** Makes it the account's current server. */
  select(server: ServerInfoEntity): Promise<void> {
    return this.sync.selection.hold(() => this.#select(server));
  }

  async #select(server: ServerInfoEntity): Promise<void> {
    this.logEvent(AnalyticsEventType.serverSelectStart);
    try {
      await this.sync.selection.selectServerInfo(server);
      this.logEvent(AnalyticsEventType.serverSelectSuccess);
      const { serverId } = server;
      // The screen may have closed during the wait. The server is then selected, but state, game
      // data and event are left alone.
      if (this.isClosed) return;
      this.change({ currentServerId: serverId, selectedServerId: serverId });
      // Not awaited, so 'chosen' goes out without waiting for it. The character may be undefined
      // if its facts have not come.
      void this.initData.applyServer(server, this.state.characters[serverId]);
      this.addEvent('chosen');
    } catch (original) {
      this.logHandle(
        new ServerSelectionNonFatalException({ serverName: server.name, original }),
        `[ChooseServerBloc] Error selecting server: ${server.name}`,
      );
      this.logEvent(AnalyticsEventType.serverSelectFailed, { error: String(original) });
      this.addEvent(toAppError(original));
    }
  }

  async setPrimary(isPrimary: boolean, serverId: number): Promise<void> {
    // The flag is set before the first await, so a second tap during the request returns here.
    if (this.state.isSettingPrimary) return;
    const parameters = { server_id: serverId, is_primary: isPrimary };
    this.change({ isSettingPrimary: true });
    this.logEvent(AnalyticsEventType.primaryServerSelectStart, parameters);
    try {
      await this.sync.setServerPrimaryStatus(isPrimary, serverId);
      // The list is read back from the sync, whose entries need not carry the pings measured here,
      // so those are copied over first.
      this.#show({ servers: this.#withKnownPings(this.sync.getServers() ?? this.state.servers) });
      this.logEvent(AnalyticsEventType.primaryServerSelectSuccess, parameters);
    } catch (original) {
      this.logHandle(
        new PrimaryServerNonFatalException({ serverId, isPrimary, original }),
        `[PrimaryServerCubit] Error setting primary status: serverId=${serverId}, isPrimary=${isPrimary}`,
      );
      this.logEvent(AnalyticsEventType.primaryServerSelectFailed, {
        ...parameters,
        error: String(original),
      });
    }
    // Reached after success and failure alike, since the catch does not rethrow. A failure is
    // logged but sends no event.
    this.change({ isSettingPrimary: false });
  }

  async #start(): Promise<void> {
    this.logEvent(AnalyticsEventType.serverListSyncStart);
    try {
      const current = this.sync.selection.getSelectedServer();
      // The country of the current server wins over the player's own. It has to be in the state
      // before the list is taken, because #show keeps the selected country if the list has it and
      // otherwise takes the first one.
      const code = current ? current.countryCode : await this.country.getCountryCode();
      this.change({ selectedCountry: countryOf(code) });
      await this.#takeList(this.sync.getServers() ?? []);
      const names = this.state.availableCountries.map(({ name }) => name).join(', ');
      // With no list known yet there are no names, and success is not logged.
      if (names) this.logEvent(AnalyticsEventType.serverListSyncSuccess, { country_names: names });
      this.#listen();
    } catch (original) {
      this.logHandle(
        new ServerListSyncNonFatalException({ original }),
        '[ChooseServerBloc] Error syncing server list',
      );
      this.logEvent(AnalyticsEventType.serverListSyncFailed, { error: String(original) });
      this.change({ requestState: 'error' });
      this.addEvent(toAppError(original));
    }
  }

  #listen(): void {
    // The first refresh comes after ten seconds. If a fetch takes longer than that, switchMap
    // ignores its result in favour of the next one. An undefined result is skipped, which keeps
    // the old list.
    const refreshes = interval(10_000).pipe(switchMap(() => this.#fetchList()));
    this.listen('serverUpdates', refreshes, (servers) => void (servers && this.#takeList(servers)));
    this.listen('selectedServerInfo', this.sync.selection.selectedServerInfo, () =>
      this.#followCurrent(),
    );
    this.listen('charactersUpdates', this.characters.allCharacters, (characters) =>
      this.change({ characters }),
    );
  }

  /**
   * Failures are caught here because an error that reached the interval stream would end it, and
   * no further refresh would come.
   */
  async #fetchList(): Promise<Servers | undefined> {
    try {
      await this.sync.updateServerInfos();
      return this.sync.getServers();
    } catch (original) {
      this.logHandle(
        new ServerUpdateNonFatalException({ serverId: -1, original }),
        'Periodic fetch failed',
      );
      return undefined;
    }
  }

  /** A server that is new here is measured before it is shown. */
  async #takeList(servers: Servers): Promise<void> {
    // If servers 1 and 4 are known and the refresh brings 1, 4 and 7, just 7 is measured here and
    // has its character requested below. Known servers are left to the rotation.
    const newcomers = servers.filter(({ serverId }) => !find(this.state.servers, serverId));
    const measured = await Promise.all(newcomers.map((server) => this.pings.getPing(server)));
    if (this.isClosed) return;
    // Pings known from before are laid on first and the fresh ones second, so the fresh ones win.
    this.#show({
      requestState: 'success',
      servers: withPings(this.#withKnownPings(servers), measured),
    });
    // Must follow the #show above, which puts the list into the state; #show clears a current
    // server that it cannot find in the list.
    this.#followCurrent();
    this.#restartPinging();
    void this.characters.syncCharactersForServers(newcomers);
  }

  /**
   * The current server is highlighted if nothing else is, so a highlight made by the player
   * survives a refresh. #show drops it again when it is not in the selected country.
   */
  #followCurrent(): void {
    const currentServerId = this.sync.selection.getSelectedServer()?.serverId;
    this.#show({
      currentServerId,
      selectedServerId: this.state.selectedServerId ?? currentServerId,
    });
  }

  #restartPinging(): void {
    this.#pinged.next(listedServers(this.state));
  }

  #withKnownPings(servers: Servers): Servers {
    return withPings(servers, this.state.servers);
  }

  /** A change after which the country and the two marked servers may be gone. */
  #show(change: Partial<ChooseServerState>): void {
    const next = { ...this.state, ...change };
    // A Set compares objects by identity, so this removes duplicates because countryOf gives the
    // same object for the same code. The order is that of first appearance.
    const countries = [...new Set(next.servers.map(({ countryCode }) => countryOf(countryCode)))];
    const wanted = next.selectedCountry;
    next.availableCountries = countries;
    // Keeps the wanted country if it still has servers, else takes the first available, and keeps
    // the wanted one when the list is empty.
    next.selectedCountry =
      countries.find((it) => it.alpha3 === wanted?.alpha3) ?? countries[0] ?? wanted;
    // Has to come after the country is settled, as the highlight must be among the listed servers.
    // The current server is looked up in the whole list instead: moving from "usa" to "bra" with
    // server 4 marked as both clears the highlight and keeps the current one.
    next.selectedServerId = find(listedServers(next), next.selectedServerId)?.serverId;
    next.currentServerId = find(next.servers, next.currentServerId)?.serverId;
    this.safeEmit(next);
  }
}

/**
 * Returns new objects and leaves its input alone. A server without a result keeps its ping, and a
 * measured 0 is kept too, because ?? falls back on null and undefined alone.
 */
const withPings = (servers: Servers, results: readonly PingResult[]): Servers =>
  servers.map((server) => ({
    ...server,
    ping: results.find(({ serverId }) => serverId === server.serverId)?.ping ?? server.ping,
  }));
