/*
 * Passes the shop's questions to the game client and publishes the client's answers as streams.
 * Question and answer are separate calls: a validate method only waits for the client call to
 * finish, and the verdict comes in through the matching `isValid…` or `isCan…` method, which
 * pushes it into a private subject. The subjects keep no past value, so a caller has to subscribe
 * before it asks. Opening cases and test drives have no answer stream here.
 */
import { asapScheduler, observeOn, Subject } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import type { PlayerClient } from '#game/core/client-interaction/player-client.ts';

/** Names what was checked, so that a caller can pick the answer to its own question. */
type NameAnswer = { readonly isValid: boolean; readonly nickname: string };

/** The shop's questions to the client, and its answers. A failed call reaches the caller. */
export class ShopNewService extends Loggable {
  protected override readonly logSource = 'shop';
  readonly #nicknames = new Subject<NameAnswer>();
  readonly #familyNames = new Subject<NameAnswer>();
  /**
   * Carries the bare verdict, so unlike the other answers it can't be matched to one particular
   * question.
   */
  readonly #canChangeFamilyName = new Subject<boolean>();
  readonly #simCards = new Subject<{ readonly isValid: boolean; readonly number: number }>();

  /**
   * `observeOn` delivers after the current call stack has ended, so a listener doesn't run inside
   * the client's call that brought the answer.
   */
  readonly nicknameValidationStream = this.#nicknames.pipe(observeOn(asapScheduler));
  readonly familyNameValidationStream = this.#familyNames.pipe(observeOn(asapScheduler));
  readonly canChangeFamilyNameStream = this.#canChangeFamilyName.pipe(observeOn(asapScheduler));
  readonly simCardValidationStream = this.#simCards.pipe(observeOn(asapScheduler));

  constructor(private readonly client: PlayerClient) {
    super();
  }

  async validateChangeSimCard(number: number): Promise<void> {
    this.logDebug(`ShopNewService: validateChangeSimCard: number=${number}`);
    await this.client.callMethod('newShop:validateChangeSimCard', [number]);
  }

  async validateChangeNickname(nickname: string): Promise<void> {
    this.logDebug(`ShopNewService: validateChangeNickname: nickname=${nickname}`);
    await this.client.callMethod('newShop:validateChangeNickname', [nickname]);
  }

  async validateChangeFamilyName(name: string): Promise<void> {
    this.logDebug(`ShopNewService: validateChangeFamilyName: name=${name}`);
    await this.client.callMethod('newShop:validateChangeFamilyName', [name]);
  }

  /**
   * Asks whether a change is possible at all, hence no name is sent. The answer arrives on
   * `canChangeFamilyNameStream`.
   */
  async validateCanChangeFamilyName(): Promise<void> {
    this.logDebug('ShopNewService: validateCanChangeFamilyName');
    await this.client.callMethod('newShop:validateCanChangeFamilyName', []);
  }

  /**
   * Sends just the number of cases; which case is meant isn't part of this call.
   */
  async openCases(count: number): Promise<void> {
    this.logDebug(`ShopNewService: openCases: count=${count}`);
    await this.client.callMethod('newShop:openCases', [count]);
  }

  async testDriveTransport(id: number): Promise<void> {
    this.logDebug(`Sending test drive game object id to Veza: id=${id}`);
    await this.client.callMethod('newShop:testDriveTransport', [id]);
  }

  isValidChangeSimCard(number: number, isValid: boolean): void {
    this.logDebug(`ShopNewService: isValidChangeSimCard: number=${number} isValid=${isValid}`);
    this.#simCards.next({ isValid, number });
  }

  isCanChangeFamilyName(isCan: boolean): void {
    this.logDebug(`ShopNewService: isCanChangeFamilyName: isCan=${isCan}`);
    this.#canChangeFamilyName.next(isCan);
  }

  /**
   * The family name travels in the field `nickname`, because both kinds of name share
   * `NameAnswer`.
   */
  isValidChangeFamilyName(nickname: string, isValid: boolean): void {
    this.logDebug(
      `ShopNewService: isValidChangeFamilyName: nickname=${nickname} isValid=${isValid}`,
    );
    this.#familyNames.next({ isValid, nickname });
  }

  isValidChangeNickname(nickname: string, isValid: boolean): void {
    this.logDebug(`ShopNewService: isValidChangeNickname: nickname=${nickname} isValid=${isValid}`);
    this.#nicknames.next({ isValid, nickname });
  }

  /**
   * Ends the streams for their listeners. A completed subject ignores further values, so an answer
   * that comes in later is dropped without an error.
   */
  dispose(): void {
    this.#nicknames.complete();
    this.#familyNames.complete();
    this.#canChangeFamilyName.complete();
    this.#simCards.complete();
  }
}
