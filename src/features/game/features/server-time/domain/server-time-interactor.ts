import { BehaviorSubject, interval, map, type Observable, startWith, switchMap } from 'rxjs';
import { localDateTime } from '#core/time/time-formatter.ts';

/** The game server's clock, as the client reports it in UTC; until then the device's own. */
export class ServerTimeInteractor {
  readonly #time = new BehaviorSubject(localDateTime(new Date()));
  #reportedAt = performance.now();

  readonly timeStream: Observable<Date> = this.#time.asObservable();

  /** Goes on by the second between two reports. */
  readonly tickingTimeStream: Observable<Date> = this.#time.pipe(
    switchMap((time) =>
      interval(1000).pipe(
        startWith(0),
        map(() => new Date(time.getTime() + performance.now() - this.#reportedAt)),
      ),
    ),
  );

  get time(): Date {
    return this.#time.value;
  }

  updateTime(seconds: number): void {
    const time = new Date(seconds * 1000);
    if (Number.isNaN(time.getTime())) throw new RangeError(`${seconds} s is no time`);
    this.#reportedAt = performance.now();
    this.#time.next(time);
  }
}
