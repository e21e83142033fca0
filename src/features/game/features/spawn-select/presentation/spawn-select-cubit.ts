/*
 * Runs the spawn choice from the moment the client addresses the screen until it withdraws the
 * address. `#open` turns the payload into places and a default selection, `selectCard` changes the
 * selection, and `confirm` sends it to the client. `step` guards the order: cards and confirmation
 * work only in `choosing`. `#opening` holds what the analytics need across repeated addresses, and
 * `#end` clears it.
 */
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { GameNavigationInteractor } from '#game/core/navigation/game-navigation-interactor.ts';
import type { SoundInteractor } from '#game/core/sound/sound-interactor.ts';
import type { SpawnSelectService } from '../data/spawn-select-service.ts';
import {
  availableIds,
  defaultPlaceOf,
  readSpawnPlaces,
  type SpawnPlaceEntity,
  type SpawnPlaceId,
  spawnSystemIds,
} from '../domain/spawn-place.ts';

const tag = '[SpawnSelectCubit]';

const sounds = {
  ambient: { name: 'ambient', soundId: 7318 },
  cardSelect: { name: 'cardSelect', soundId: 7319 },
  buttonPress: { name: 'buttonPress', soundId: 7317 },
};

export interface SpawnSelectState {
  readonly places: readonly SpawnPlaceEntity[];
  /** Always an available one. */
  readonly selectedPlaceId?: SpawnPlaceId;
  /** The cards stay while the closed screen fades. */
  readonly step: 'choosing' | 'confirming' | 'closed';
}

/** From the screen's first address until it leaves the stack. */
interface Opening {
  /**
   * In milliseconds, from `Date.now()`.
   */
  readonly at: number;
  readonly defaultPlaceId?: SpawnPlaceId;
  /**
   * Counts changes of the selection, so a tap on the card already selected adds nothing.
   */
  changeCount: number;
}

/**
 * Gives `null` for no place, so that the analytics field is still present.
 */
const systemIdOf = (id?: SpawnPlaceId) => (id ? spawnSystemIds[id] : null);

/** Where the player wants to enter the world. The client alone opens and closes the screen. */
export class SpawnSelectCubit extends BaseBloc<SpawnSelectState> {
  protected override readonly logSource = 'spawnSelect';
  #opening: Opening | undefined;

  constructor(
    navigation: GameNavigationInteractor,
    private readonly service: SpawnSelectService,
    private readonly analytics: AnalyticsInteractor,
    private readonly sound: SoundInteractor,
  ) {
    super({ places: [], step: 'closed' });
    this.listen('address', navigation.addressOf('spawnSelect'), (address) =>
      address ? this.#open(address.payload?.places) : this.#end(),
    );
  }

  selectCard(id: SpawnPlaceId): void {
    if (!this.#opening || this.state.step !== 'choosing') return;
    if (!availableIds(this.state.places).includes(id)) {
      this.logDebug(`${tag} selectCard: ${id} unavailable or unknown, ignoring`);
      return;
    }
    // Tapping the selected card again still plays the sound, but is neither counted nor logged.
    if (id !== this.state.selectedPlaceId) {
      this.#opening.changeCount++;
      this.change({ selectedPlaceId: id });
      this.analytics.logEvent(AnalyticsEventType.spawnSelect, {
        selected_spawn: systemIdOf(id),
        available_spawn_points: this.#availablePoints,
      });
    }
    void this.sound.play(sounds.cardSelect);
  }

  async confirm(): Promise<void> {
    const opening = this.#opening;
    const { selectedPlaceId: id, step } = this.state;
    if (!opening || !id || step !== 'choosing') return;
    void this.sound.play(sounds.buttonPress);
    // Set before the wait, so a second press or a tap on a card is ignored while the client
    // answers.
    this.change({ step: 'confirming' });
    // Kept to tell by identity whether anything replaced the state during the wait.
    const confirming = this.state;
    // Gathered before the call, so `selection_time_ms` leaves out the client's answer and a later
    // `#end` cannot alter the figures.
    const result = {
      default_spawn: systemIdOf(opening.defaultPlaceId),
      final_spawn: systemIdOf(id),
      available_spawn_points: this.#availablePoints,
      selection_time_ms: Date.now() - opening.at,
      is_default_confirmed: id === opening.defaultPlaceId,
      selection_changed_count: opening.changeCount,
    };
    if (await this.service.selectPlace(id)) {
      this.logDebug(
        `${tag} confirm: finalPlaceId=${id}, isDefaultConfirmed=${result.is_default_confirmed}, selectionTimeMs=${result.selection_time_ms}`,
      );
      this.analytics.logEvent(AnalyticsEventType.spawnSelectConfirm, result);
    } else if (this.state === confirming) {
      // After a failure the player may choose again, but only if the screen was not closed or
      // addressed anew meanwhile. After a success the step stays `confirming` until the client
      // acts.
      this.safeEmit({ ...confirming, step: 'choosing' });
    }
  }

  /**
   * `#end` goes first, while the cubit can still change its state, and stops the looping sound.
   */
  override close(): Promise<void> {
    this.#end();
    return super.close();
  }

  /**
   * The numbers follow the display order, not their size: `newbieVillage` and `station` give
   * `6,1`.
   */
  get #availablePoints(): string {
    return availableIds(this.state.places).map(systemIdOf).join();
  }

  #open(entries: unknown): void {
    const places = readSpawnPlaces(entries, (id) =>
      this.logWarning(`${tag} open: unknown spawnPlaceId=${id}, skipping`),
    );
    const isInitialOpen = !this.#opening;
    // A repeated address keeps the first time, default and count. Opened at 1000, addressed again
    // at 4000 and confirmed at 9000, the selection time is 8000.
    this.#opening ??= { at: Date.now(), defaultPlaceId: defaultPlaceOf(places), changeCount: 0 };
    const { defaultPlaceId } = this.#opening;
    // A repeated address keeps the player's choice if it is still available; otherwise nothing is
    // selected, and `confirm` does nothing until a card is tapped.
    const selectedPlaceId = isInitialOpen
      ? defaultPlaceId
      : availableIds(places).find((id) => id === this.state.selectedPlaceId);
    this.logDebug(
      `${tag} open: isInitialOpen=${isInitialOpen}, places=${places.length}, default=${defaultPlaceId ?? null}, selected=${selectedPlaceId ?? null}`,
    );
    this.safeEmit({ places, selectedPlaceId, step: 'choosing' });
    // Past this point the loop would start and the opening be logged once more for the same visit.
    if (!isInitialOpen) return;
    void this.sound.play(sounds.ambient, { isLoop: true });
    this.analytics.logEvent(AnalyticsEventType.spawnSelectOpen, {
      available_spawn_points: this.#availablePoints,
      default_selected: systemIdOf(defaultPlaceId),
    });
  }

  #end(): void {
    // Makes a second call harmless, as when the cubit closes after the address has gone.
    if (!this.#opening) return;
    this.#opening = undefined;
    void this.sound.stop(sounds.ambient);
    this.change({ step: 'closed' });
  }
}
