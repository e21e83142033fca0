import { type Observable, Subject } from 'rxjs';

export class MapOverlayService {
  readonly #toggles = new Subject<boolean>();

  /** True opens the overlay over the client's map, false closes it. */
  readonly toggleStream: Observable<boolean> = this.#toggles.asObservable();

  onMapOpen(): void {
    this.#toggles.next(true);
  }

  dispose(): void {
    this.#toggles.complete();
  }
}
