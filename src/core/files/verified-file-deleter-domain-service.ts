/*
 * Deletes files below the root and believes only what a fresh look at the disk shows. Each cycle
 * scans the paths still pending, which settles those with nothing under them, and then removes the
 * files found for the others. The outcome objects are shared by these steps and changed in place,
 * and what is pending is read from their status.
 */
import { firstValueFrom, timer } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import { deviceFiles } from '#platform/files/device-files.ts';
import type { AppFilesService } from './app-files-service.ts';
import { findBatch } from './case-insensitive-file-finder.ts';

export interface FileDeletionOutcome {
  path: string;
  /** A path counts as failed until a look has found nothing under it. */
  status: 'deleted' | 'absent' | 'failed';
  /**
   * Counts removals, not cycles: two files differing only in capitals make 2 in one cycle.
   */
  attempts: number;
  hasCaseMismatch: boolean;
  /** The last one, of a path that failed. */
  error?: unknown;
}

const cycles = 3;
const pause = () => firstValueFrom(timer(150));

/** Deletes files whatever their capitals, looks again, and repeats. */
export class VerifiedFileDeleterDomainService extends Loggable {
  protected override readonly logSource = 'fileIntegrity';

  constructor(private readonly files: AppFilesService) {
    super();
  }

  async deleteVerified(paths: string[]): Promise<FileDeletionOutcome[]> {
    const outcomes = paths.map(
      (path): FileDeletionOutcome => ({
        path,
        status: 'failed',
        attempts: 0,
        hasCaseMismatch: false,
      }),
    );
    const pending = () => outcomes.filter(({ status }) => status === 'failed');
    for (let cycle = 1; cycle <= cycles && pending().length > 0; cycle++) {
      const found = await this.#scan(pending());
      // The first deletion goes ahead at once, while later ones wait 150 ms. If nothing was found
      // but some lookups failed, the pause comes before the next look, and is left out after the
      // third.
      if (found.length > 0 ? cycle > 1 : pending().length > 0 && cycle < cycles) await pause();
      for (const { outcome, file } of found) await this.#delete(outcome, file);
    }
    // Confirms the deletions of the last cycle, which no later cycle would look at.
    await this.#scan(pending());
    return outcomes;
  }

  /** Settles the paths under which nothing lies; gives the files of the others. */
  async #scan(outcomes: FileDeletionOutcome[]) {
    const results = await findBatch(
      this.files.root,
      outcomes.map(({ path }) => path),
    );
    return outcomes.flatMap((outcome, index) => {
      const { files = [], error } = results[index] ?? {};
      // A failed lookup proves nothing, so the path stays failed and is tried again.
      if (error) outcome.error = error;
      else if (files.length === 0) {
        // A file removed in cycle 1 and not found in cycle 2 ends as deleted with one attempt; one
        // never found is absent with none.
        outcome.status = outcome.attempts > 0 ? 'deleted' : 'absent';
        outcome.error = undefined;
      }
      return files.map((file) => ({ outcome, file }));
    });
  }

  async #delete(outcome: FileDeletionOutcome, file: string): Promise<void> {
    const found = this.files.relativePathOf(file);
    if (found !== outcome.path) {
      outcome.hasCaseMismatch = true;
      this.logWarning(
        `[VerifiedFileDeleterDomainService] Case mismatch for ${outcome.path}: found ${found}`,
      );
    }
    outcome.attempts++;
    // Only noted, since the next scan decides: if the file is gone after all, the error is
    // cleared.
    await deviceFiles.remove(file).catch((error: unknown) => {
      outcome.error = error;
    });
  }
}
