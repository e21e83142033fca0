import { EMPTY, filter, fromEvent, map, merge, type Observable, retry, Subject, tap } from 'rxjs';
import { isJsonObject } from '../../src/core/json/json-object.ts';
import { EventChannel } from '../../src/platform/channels/event-channel.ts';
import { MethodChannel } from '../../src/platform/channels/method-channel.ts';

/** The browser keeps the part of the window that the keyboard leaves free. */
const view = window.visualViewport;
const windowInsets: Observable<number> = view
  ? merge(fromEvent(view, 'resize'), fromEvent(view, 'scroll')).pipe(
      map(() => Math.max(0, window.innerHeight - view.offsetTop - view.height * view.scale)),
    )
  : EMPTY;

/** The device's host measures the keyboard itself. */
const nativeInsets: Observable<number> = new EventChannel('brenlow/ime_insets').events().pipe(
  filter(isJsonObject),
  map(({ bottom }) => (typeof bottom === 'number' ? bottom : 0)),
);

/** How much of the window the on-screen keyboard covers from below, in the window's pixels. */
export class ImeInsetsService {
  static readonly instance = new ImeInsetsService();

  readonly #changes = new Subject<number>();
  readonly changes: Observable<number> = this.#changes;
  #bottom = 0;
  #source = windowInsets.subscribe((bottom) => this.#set(bottom));

  get bottom(): number {
    return this.#bottom;
  }

  /** Asks the device whether it measures the keyboard; one that can't answer doesn't. */
  async init(): Promise<void> {
    const config = new MethodChannel('brenlow/ime_insets/config');
    const usesNativeInsets = await config.invoke('usesNativeInsets').catch(() => false);
    if (usesNativeInsets !== true) return;
    this.#source.unsubscribe();
    this.#source = nativeInsets
      .pipe(tap({ error: () => this.#set(0) }), retry({ delay: 1000 }))
      .subscribe((bottom) => this.#set(bottom));
  }

  #set(bottom: number): void {
    if (Math.abs(bottom - this.#bottom) < 0.5) return;
    this.#bottom = bottom;
    this.#changes.next(bottom);
  }
}
