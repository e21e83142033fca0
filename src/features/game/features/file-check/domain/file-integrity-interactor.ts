import { type Observable, Subject } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';

export interface FileCheckEvent {
  outcome: 'passed' | 'failed' | 'skipped';
  /** As the client gave it. */
  path: string;
}

/** Checks single game files for the client, those of the manifest alone. */
export class FileIntegrityInteractor extends Loggable {
  protected override readonly logSource = 'fileIntegrity';
  readonly #fileChecks = new Subject<FileCheckEvent>();

  readonly fileCheckStream: Observable<FileCheckEvent> = this.#fileChecks.asObservable();

  async verifyGameFile(path: string): Promise<void> {
    this.logDebug(`[FileIntegrityInteractor] Verifying game file: ${path}`);
    // There is no manifest yet, so every path is an unknown one.
    this.#fileChecks.next({ outcome: 'skipped', path });
  }

  dispose(): void {
    this.#fileChecks.complete();
  }
}
