/*
 * Edits the saved phrases and queues their messages for sending. Each edit reads the stored list,
 * builds a new one and gives it to the repository, whose stream tells the listeners. Sending cuts
 * a phrase into messages that leave one at a time through a queue shared by all phrases.
 */
import { concatMap, ignoreElements, type Observable, Subject, startWith, timer } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import type { BinderRepository } from '../data/binder-repository.ts';
import type { BinderItemEntity } from './binder-item.ts';

const tag = '[BinderInteractor]';
/**
 * Also runs after the last message of a phrase, so a phrase sent soon afterwards has to wait for
 * the rest of it.
 */
const pauseMs = 3000;

/** Keeps the player's phrases, and releases the messages of a sent one with a pause after each. */
export class BinderInteractor extends Loggable {
  protected override readonly logSource = 'chat';
  readonly #queued = new Subject<string>();
  readonly #released = new Subject<string>();
  /** Runs whether or not anybody listens. */
  readonly #queue = this.#queued
    .pipe(concatMap((text) => timer(pauseMs).pipe(ignoreElements(), startWith(text))))
    .subscribe(this.#released);

  readonly messageStream: Observable<string> = this.#released.asObservable();

  constructor(private readonly repository: BinderRepository) {
    super();
  }

  get itemsStream(): Observable<readonly BinderItemEntity[]> {
    return this.repository.itemsStream;
  }

  getItems(): readonly BinderItemEntity[] {
    return this.repository.getBinderItems();
  }

  addItem(text: string, color: number): void {
    if (!text.trim()) {
      this.logDebug(`${tag} Ignored empty binder item`);
      return;
    }
    // Not awaited: the repository itself catches a failed write and restores the list.
    void this.repository.save([...this.getItems(), { id: crypto.randomUUID(), text, color }]);
    this.logDebug(`${tag} Added binder item`);
  }

  updateItemColor(item: BinderItemEntity, color: number): void {
    const items = this.getItems();
    const index = items.findIndex(({ id }) => id === item.id);
    if (index < 0) return;
    // Makes a copy with the phrase in its old place.
    void this.repository.save(items.with(index, { ...item, color }));
    this.logDebug(`${tag} Updated binder item color: id=${item.id}`);
  }

  removeItem({ id }: BinderItemEntity): void {
    void this.repository.save(this.getItems().filter((item) => item.id !== id));
    this.logDebug(`${tag} Removed binder item: id=${id}`);
  }

  sendItem({ id, text }: BinderItemEntity): void {
    // "a; ;b ;" gives "a", an empty piece, "b" and another empty piece; only "a" and "b" are
    // queued.
    const pieces = text.split(';').map((piece) => piece.trim());
    for (const piece of pieces) if (piece) this.#queued.next(piece);
    this.logDebug(`${tag} Queued binder item: id=${id}`);
  }

  /**
   * Messages still waiting in the queue are dropped.
   */
  dispose(): void {
    this.#queue.unsubscribe();
    this.#released.complete();
  }
}
