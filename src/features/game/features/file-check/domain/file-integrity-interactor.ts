import { type Observable, Subject } from 'rxjs';
import type { LogSource } from '../../../../../core/log/log-source.ts';
import { Loggable } from '../../../../../core/log/loggable.ts';

export interface FileCheckEvent {
  outcome: 'passed' | 'failed' | 'skipped';
  /** As the client gave it. */
  path: string;
}

/** Checks single game files for the client, those of the manifest alone. */
export class FileIntegrityInteractor extends Loggable {
  readonly #fileChecks = new Subject<FileCheckEvent>();

  readonly fileCheckStream: Observable<FileCheckEvent> = this.#fileChecks.asObservable();

  protected override get logSource(): LogSource {
    return 'fileIntegrity';
  }

  async verifyGameFile(path: string): Promise<void> {
    this.logDebug(`[FileIntegrityInteractor] Verifying game file: ${path}`);
    // There is no manifest yet, so every path is an unknown one.
    this.#fileChecks.next({ outcome: 'skipped', path });
  }

  dispose(): void {
    this.#fileChecks.complete();
  }
}
