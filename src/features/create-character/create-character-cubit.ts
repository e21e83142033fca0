/*
 * Holds the draft of a new character and runs its two requests, the random name and the creation.
 * creationState is their lock: a tap on either button does nothing unless it is 'idle', and a
 * request sets it before its first await. A failure is logged, releases the lock and goes out as
 * an event; a successful creation keeps the lock and puts the character into the state. The
 * starter skins must be loaded before the cubit is built.
 */
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import type { AnalyticsUserDataRepository } from '#core/analytics/analytics-user-data-repository.ts';
import { EventsBloc } from '#core/bloc/events-bloc.ts';
import type { CharacterEntity } from '#core/character/character-entity.ts';
import type { CharacterRepository } from '#core/character/character-repository.ts';
import type { AppError } from '#core/error/app-error.ts';
import { toAppError } from '#core/error/to-app-error.ts';
import type { GameInitDataInteractor } from '#core/game-init-data/game-init-data-interactor.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { ServerInfoEntity } from '#core/server/server-info-entity.ts';
import type { ServerSelectRepository } from '#core/server/server-select-repository.ts';
import { validateNames } from './name-validator.ts';
import type { StarterSkinEntity } from './starter-skin-entity.ts';
import type { StarterSkinsInteractor } from './starter-skins-interactor.ts';

/**
 * Two classes let a report tell a failed creation from a failed name; the cause travels along as
 * `original`.
 */
class CharacterCreationNonFatalException extends NonFatalException {}
class CharacterNameGenerationNonFatalException extends NonFatalException {}

interface CreateCharacterState {
  firstName: string;
  lastName: string;
  skins: readonly StarterSkinEntity[];
  /** It decides the gender. */
  selectedSkin: StarterSkinEntity;
  /**
   * After a successful creation it stays 'characterCreation', which rules out a second character
   * from the same cubit.
   */
  creationState: 'idle' | 'nameGeneration' | 'characterCreation';
  /** Once there is one, its creation stays on the screen until the next one comes. */
  character?: CharacterEntity;
  /** Taps on Create with names that break a rule; from the first on the errors are shown. */
  invalidAttempts: number;
}

/**
 * Computed from the current names on each call, so an error disappears as soon as its name is
 * corrected, without another tap.
 */
export const shownNameErrors = ({ invalidAttempts, firstName, lastName }: CreateCharacterState) =>
  invalidAttempts > 0 ? validateNames(firstName, lastName) : undefined;

/** A new character on the selected server. Its events are the errors to show. */
export class CreateCharacterCubit extends EventsBloc<CreateCharacterState, AppError> {
  protected override readonly logSource = 'createCharacter';
  /**
   * Taken once, at construction. A selection that changes later does not move the requests to
   * another server.
   */
  readonly #server: ServerInfoEntity | undefined;

  constructor(
    private readonly characters: CharacterRepository,
    private readonly selection: ServerSelectRepository,
    private readonly initData: GameInitDataInteractor,
    private readonly analytics: AnalyticsInteractor,
    private readonly userData: AnalyticsUserDataRepository,
    { skins }: StarterSkinsInteractor,
  ) {
    // The first skin is the default. An empty list gives undefined here, and construction fails.
    const [selectedSkin] = skins;
    if (!selectedSkin) throw new Error('No starter skin is loaded');
    super({
      firstName: '',
      lastName: '',
      skins,
      selectedSkin,
      creationState: 'idle',
      invalidAttempts: 0,
    });
    // Must come before the name is generated, which reads this field at once and would return
    // without a request. The promise can be left alone because the method handles its own errors.
    this.#server = selection.getSelectedServer();
    void this.#generateName();
  }

  changeName(name: 'firstName' | 'lastName', text: string): void {
    this.change({ [name]: text });
  }

  /**
   * The skin's gender and number go into the requests, so the choice is frozen while one runs.
   */
  selectSkin(selectedSkin: StarterSkinEntity): void {
    if (this.state.creationState === 'idle') this.change({ selectedSkin });
  }

  async onTapRandomName(): Promise<void> {
    if (this.state.creationState !== 'idle') return;
    this.#logEvent(AnalyticsEventType.buttonTapRandomName);
    await this.#generateName();
  }

  /**
   * Everything up to the change of creationState runs without an await, so of two quick taps the
   * second already finds the lock and returns.
   */
  async onTapCreateCharacter(): Promise<void> {
    const { firstName, lastName, selectedSkin, creationState, invalidAttempts } = this.state;
    if (creationState !== 'idle') return;
    this.#logEvent(AnalyticsEventType.buttonTapCreateCharacter);
    // With "Ana" and "Li" the last name breaks 'length': the count goes up by one, nothing is sent
    // and the state stays idle.
    if (Object.values(validateNames(firstName, lastName)).some(Boolean)) {
      this.change({ invalidAttempts: invalidAttempts + 1 });
      return;
    }
    this.change({ creationState: 'characterCreation' });
    this.#logEvent(AnalyticsEventType.characterCreateStart);
    try {
      // Thrown inside the try, so a missing server is reported and shown in the same way as a
      // failed request.
      if (!this.#server) throw new Error('No server is selected');
      const character = await this.characters.createCharacter(this.#server, {
        username: `${firstName}_${lastName}`,
        gender: selectedSkin.gender,
        startSkinObjectId: selectedSkin.clientObjectId,
      });
      // It exists now, whatever becomes of the notes about it.
      await this.#remember(this.#server, character).catch((error) => this.#reportCreation(error));
      this.#logEvent(AnalyticsEventType.characterCreateSuccess);
      this.change({ character });
    } catch (error) {
      this.#reportCreation(error);
      this.#fail(AnalyticsEventType.characterCreateFailed, error);
    }
  }

  /**
   * Skipped when another server has been selected meanwhile, since the data would then be noted
   * for the wrong one. The character's id is saved only after both updates have succeeded. A
   * rejection is merely reported by the caller and does not undo the creation.
   */
  async #remember({ serverId }: ServerInfoEntity, character: CharacterEntity): Promise<void> {
    if (this.selection.getSelectedServer()?.serverId !== serverId) return;
    const { username: nickname, gender, accountKey } = character;
    this.selection.setCharacter(serverId, character);
    await Promise.all([
      this.initData.updateServerData({ nickname, gender }),
      this.initData.updateAccountKey(accountKey),
    ]);
    await this.userData.saveCharId(character.charId);
  }

  async #generateName(): Promise<void> {
    const server = this.#server;
    if (!server) return;
    this.change({ creationState: 'nameGeneration' });
    this.#logEvent(AnalyticsEventType.getRandomNameStart);
    try {
      // A missing country ends in the catch below, so the lock set above is released here too.
      if (server.countryCode === undefined) throw new Error('The server has no country');
      const name = await this.characters.getRandomName(
        server,
        server.countryCode,
        this.state.selectedSkin.gender,
      );
      // Only the first two parts count: "Ana_Lima_Jr" gives "Ana" and "Lima", while "Ana" alone
      // leaves lastName undefined and fails.
      const [firstName, lastName] = name.split('_');
      if (lastName === undefined) throw new Error(`"${name}" is no full name`);
      this.#logEvent(AnalyticsEventType.getRandomNameSuccess);
      // Names and lock change in one step, so the state is never idle with the old names still in
      // it.
      this.change({ creationState: 'idle', firstName, lastName });
    } catch (original) {
      this.logHandle(
        new CharacterNameGenerationNonFatalException({ original }),
        'Error getting random name',
      );
      this.#fail(AnalyticsEventType.getRandomNameFailed, original);
    }
  }

  #reportCreation(original: unknown): void {
    this.logHandle(
      new CharacterCreationNonFatalException({ original }),
      '[CreateCharacterCubit] Error creating character',
    );
  }

  /**
   * The lock is released before the event goes out, so whoever hears of the error can already try
   * again.
   */
  #fail(type: AnalyticsEventType, error: unknown): void {
    this.#logEvent(type, { error: String(error) });
    this.change({ creationState: 'idle' });
    this.addEvent(toAppError(error));
  }

  #logEvent(type: AnalyticsEventType, parameters = {}): void {
    this.analytics.logEvent(type, { source: 'ScreenCreateCharacter', ...parameters });
  }
}
