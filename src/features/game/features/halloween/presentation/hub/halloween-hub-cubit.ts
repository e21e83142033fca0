/*
 * Holds the open tab, the snapshots of the tabs and the currency amount, and turns user actions
 * into interactor calls, sounds and analytics. Streams from the interactor feed the state. Tab
 * changes from a press, a new screen address or a tab that became hidden all go through `#open`,
 * so sound and reporting follow only a real change. Things to show once, such as info, leave as
 * events instead of state.
 */
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { AnalyticsHalloweenTab } from '#core/analytics/analytics-parameters.ts';
import { EventsBloc } from '#core/bloc/events-bloc.ts';
import type { GameNavigationInteractor } from '#game/core/navigation/game-navigation-interactor.ts';
import type { ScreenAddress } from '#game/core/navigation/screen-address.ts';
import type { SoundInteractor } from '#game/core/sound/sound-interactor.ts';
import { HalloweenCategory, type HalloweenSnapshots } from '../../domain/halloween-category.ts';
import type {
  HalloweenHubInfo,
  HalloweenHubInteractor,
} from '../../domain/halloween-hub-interactor.ts';
import { HalloweenSound } from '../../domain/halloween-sound.ts';

/** In the order of the side panel. */
const openSounds = {
  event: HalloweenSound.eventPage1,
  rating: HalloweenSound.eventPageDefault,
  anomalies: HalloweenSound.eventPageDefault,
  witchingHours: HalloweenSound.eventPage2,
  familyWars: HalloweenSound.eventPage3,
  darkDuel: HalloweenSound.eventPage3,
  hellRace: HalloweenSound.eventPage5,
  night: HalloweenSound.eventPage4,
  advent: HalloweenSound.eventPage6,
};

/**
 * String keys keep their insertion order, so the order of the sound table is also the order of the
 * tabs and of the fallbacks below.
 */
export const hubTabs = Object.keys(openSounds) as HalloweenCategory[];

interface HalloweenHubState {
  readonly tabs: HalloweenSnapshots;
  readonly currencyAmount: number;
  readonly openTab: HalloweenCategory;
}

export type HalloweenHubUiEvent = HalloweenHubInfo | 'openTabFinished';

const tabOf = (address?: ScreenAddress) => HalloweenCategory.fromId(address?.integer('tab'));

/**
 * The requested tab wins unless it is hidden, then the first visible one in panel order. If
 * `rating` is requested but hidden and `event` is visible, the result is `event`; it is also
 * `event` when all are hidden, so callers get a tab in every case.
 */
const resolveOpenTab = (requested: HalloweenCategory | undefined, tabs: HalloweenSnapshots) =>
  [requested, ...hubTabs].find((tab) => tab && tabs[tab].status !== 'hidden') ?? 'event';

export class HalloweenHubCubit extends EventsBloc<HalloweenHubState, HalloweenHubUiEvent> {
  constructor(
    private readonly hub: HalloweenHubInteractor,
    private readonly navigation: GameNavigationInteractor,
    private readonly analytics: AnalyticsInteractor,
    private readonly sound: SoundInteractor,
  ) {
    const tabs = hub.snapshots;
    const openTab = resolveOpenTab(tabOf(navigation.stack.addressOf('halloweenHub')), tabs);
    super({ tabs, openTab, currencyAmount: 0 });
    // This tab is already in the state, so `#open` would return early for it; its sound and its
    // report are issued directly by the constructor.
    void sound.play(openSounds[openTab]);

    this.listen('categories', hub.categoriesStream, (tabs) => this.#onCategories(tabs));
    this.listen('currency', hub.currencyStream, (currencyAmount) =>
      this.change({ currencyAmount }),
    );
    this.listen('info', hub.infoStream, (info) => this.addEvent(info));
    this.listen('address', navigation.addressOf('halloweenHub'), (address) => {
      // An address that names no tab leaves the open one alone instead of falling back to the
      // first visible tab.
      const tab = tabOf(address);
      if (tab) this.#open(resolveOpenTab(tab, this.state.tabs));
    });

    void hub.notifyOpened();
    this.#reportOpened(openTab);
  }

  selectTab(tab: HalloweenCategory): void {
    this.#track(AnalyticsEventType.halloweenEventScreenClickButtonEvents, tab);
    this.#open(tab);
  }

  /** Without a tab, about the event as a whole. */
  requestInfo(tab?: HalloweenCategory): void {
    this.#track(AnalyticsEventType.halloweenEventScreenClickButtonEventInfo, tab);
    void this.hub.requestInfo(tab);
  }

  onAction(tab: HalloweenCategory): void {
    this.#track(AnalyticsEventType.halloweenEventScreenClickButtonGo, tab);
    void this.sound.play(HalloweenSound.buttonPress);
    void this.hub.sendAction(tab);
  }

  override close(): Promise<void> {
    if (!this.isClosed) void this.sound.stop(openSounds[this.state.openTab]);
    return super.close();
  }

  #onCategories(tabs: HalloweenSnapshots): void {
    const before = this.state;
    this.safeEmit({ ...before, tabs });
    // Nothing more happens if the emit left the state object as it was, or if the open tab is
    // still visible.
    if (this.state === before || tabs[before.openTab].status !== 'hidden') return;
    if (!this.navigation.stack.addressOf('halloweenHub')) return;
    this.addEvent('openTabFinished');
    // The replacement must be active, not merely visible: with only upcoming or finished tabs
    // left, the hub is dismissed.
    const active = hubTabs.find((tab) => tabs[tab].status === 'active');
    if (active) this.#open(active);
    else this.navigation.dismissScreen('halloweenHub');
  }

  #open(openTab: HalloweenCategory): void {
    // Selecting the open tab again neither restarts its sound nor reports it, though `selectTab`
    // has already logged the press.
    if (openTab === this.state.openTab) return;
    this.change({ openTab });
    void this.sound.play(openSounds[openTab]);
    this.#reportOpened(openTab);
  }

  #reportOpened(tab: HalloweenCategory): void {
    void this.hub.notifyCategoryOpened(tab);
    this.#track(AnalyticsEventType.halloweenEventScreenOpenPage, tab);
  }

  #track(type: AnalyticsEventType, tab?: HalloweenCategory): void {
    // Without a tab the second argument is undefined, so the event is logged with no tab name.
    this.analytics.logEvent(type, tab && { tab_name: AnalyticsHalloweenTab[tab] });
  }
}
