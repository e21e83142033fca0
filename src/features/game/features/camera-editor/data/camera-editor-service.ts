import { type Observable, Subject } from 'rxjs';

export class CameraEditorService {
  readonly #toggles = new Subject<boolean>();

  /** The client opens the editor with true and closes it with false. */
  readonly toggleStream: Observable<boolean> = this.#toggles.asObservable();

  toggle(isOpen: boolean): void {
    this.#toggles.next(isOpen);
  }

  dispose(): void {
    this.#toggles.complete();
  }
}
