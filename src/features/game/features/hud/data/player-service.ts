import { type Observable, ReplaySubject } from 'rxjs';

/** Keeps the player's values as the client last sent them. */
export class PlayerService {
  readonly #hp = new ReplaySubject<number>(1);

  /** Out of 100; nothing until the client has told it. */
  readonly hpStream: Observable<number> = this.#hp.asObservable();

  hp(hp: number): void {
    this.#hp.next(hp);
  }

  dispose(): void {
    this.#hp.complete();
  }
}
