import { BehaviorSubject, firstValueFrom, fromEvent, Subject, Subscription } from 'rxjs';
import type { AuthRepository } from '#core/auth/auth-repository.ts';
import type { Outcome } from '#core/http/outcome.ts';
import { Loggable } from '#core/log/loggable.ts';
import type { ServerSelectRepository } from '#core/server/server-select-repository.ts';
import type { GameLaunchInteractor } from '#game/core/bootstrap/game-launch-interactor.ts';
import {
  isInWork,
  type WishBody,
  type WishesRepository,
} from '#game/core/spending/wishes-repository.ts';
import type { StorageRepository } from '../data/storage-repository.ts';
import type { StorageService } from '../data/storage-service.ts';
import { type StorageItemEntity, stackIdOf } from './storage-item.ts';

const kind = 'take';
const longestPause = 60_000;

/** A stack with a take that nobody has answered. */
export interface OpenStack {
  /** Of `stackKeyOf`. */
  readonly key: string;
  /** Nothing else may be done with it, though not for ever. */
  readonly isHeld: boolean;
}

export const stackKeyOf = (item: StorageItemEntity) => JSON.stringify(stackIdOf(item));

/**
 * Takes goods out of the storage into the game. Only the back end's answer brings them to the
 * client, so a take that nobody has answered is repeated by itself, also after a restart.
 */
export class TakesInteractor extends Loggable {
  protected override readonly logSource = 'storage';
  readonly #openStacks = new BehaviorSubject<readonly OpenStack[]>([]);
  readonly #arrived = new Subject<string>();
  readonly #subscriptions = new Subscription();
  /** The client's world stands, so that it can be told of goods. */
  #isClientReady = false;
  #isRepeating = false;
  readonly #sending = new Set<string>();
  #failures = 0;
  #timer: ReturnType<typeof setTimeout> | undefined;

  readonly openStacksStream = this.#openStacks.asObservable();
  /** By `stackKeyOf`, a stack whose unanswered take has been carried out after all. */
  readonly arrivedStream = this.#arrived.asObservable();

  constructor(
    private readonly wishes: WishesRepository,
    private readonly repository: StorageRepository,
    private readonly service: StorageService,
    private readonly servers: ServerSelectRepository,
    launch: GameLaunchInteractor,
    auth: AuthRepository,
  ) {
    super();
    this.#subscriptions.add(
      launch.isInitialLoadCompletedStream.subscribe((isReady) => {
        this.#isClientReady = isReady;
        void this.#repeat();
      }),
    );
    // Until the next launch the client is still the former player's: it must get no goods of another.
    this.#subscriptions.add(
      auth.isAuthenticatedStream.subscribe((isSignedIn) => {
        this.#isClientReady &&= isSignedIn;
      }),
    );
    this.#subscriptions.add(fromEvent(window, 'online').subscribe(() => void this.#repeat()));
  }

  /** Once the back end has moved the goods, the take is done. */
  async take(item: StorageItemEntity, quantity: number): Promise<void> {
    const { serverId: server } = await firstValueFrom(this.servers.selectedServerInfo);
    const { gameObjectId, serviceId } = item;
    this.logDebug(
      `[StorageInteractor] moveToInventory: gameObjectId=${gameObjectId}, serviceId=${serviceId}, ` +
        `quantity=${quantity}, server=${server}`,
    );
    const stack = stackIdOf(item);
    const wish = [kind, server, stack, quantity];
    const sent = this.wishes.send(wish, { ...stack, quantity, server }, this.#move);
    const outcome = await this.#follow(wish, sent);
    if (outcome.kind === 'unknown') this.#repeatLater();
    if (outcome.kind !== 'done') throw outcome.error;
  }

  dispose(): void {
    this.#subscriptions.unsubscribe();
    clearTimeout(this.#timer);
    this.#openStacks.complete();
    this.#arrived.complete();
  }

  readonly #move = async (body: WishBody): Promise<void> => {
    const { operationIds } = await this.repository.moveToInventory(body);
    // The player's next client will be told: the same answer comes again.
    if (this.#subscriptions.closed) throw new Error('The client of this player has gone');
    for (const id of operationIds) {
      await this.service
        .itemMoved(id)
        .catch((error: unknown) =>
          this.logHandle(error, `[StorageInteractor] itemMoved failed for operationId=${id}`),
        );
    }
  };

  async #follow(what: readonly unknown[], sent: Promise<Outcome<void>>): Promise<Outcome<void>> {
    const text = JSON.stringify(what);
    this.#sending.add(text);
    this.#tellOpenStacks();
    const outcome = await sent;
    this.#sending.delete(text);
    this.#tellOpenStacks();
    return outcome;
  }

  /** The takes of this player on this server. */
  get #open() {
    const server = this.servers.getSelectedServer()?.serverId;
    return this.wishes.standing.filter(({ what }) => what[0] === kind && what[1] === server);
  }

  #tellOpenStacks(): void {
    this.#openStacks.next(
      this.#open.map((wish) => ({ key: JSON.stringify(wish.what[2]), isHeld: isInWork(wish) })),
    );
  }

  #repeatLater(): void {
    clearTimeout(this.#timer);
    if (this.#subscriptions.closed || this.#open.length === 0) return;
    const pause = Math.min(1000 * 2 ** this.#failures++, longestPause);
    this.#timer = setTimeout(() => void this.#repeat(), pause);
  }

  async #repeat(): Promise<void> {
    this.#tellOpenStacks();
    if (!this.#isClientReady || this.#isRepeating) return;
    this.#isRepeating = true;
    for (const wish of this.#open) {
      const { what } = wish;
      if (this.#sending.has(JSON.stringify(what))) continue;
      const outcome = await this.#follow(what, this.wishes.repeat(wish, this.#move));
      if (outcome.kind !== 'done') continue;
      this.#failures = 0;
      this.#arrived.next(JSON.stringify(what[2]));
    }
    this.#isRepeating = false;
    this.#repeatLater();
  }
}
