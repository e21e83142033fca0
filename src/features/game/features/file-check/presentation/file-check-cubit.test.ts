/*
 * Feeds outcomes straight into a FileCheckCubit through a plain Subject and checks its status
 * after each one.
 */
import { Subject } from 'rxjs';
import { expect, test } from 'vitest';
import type { FileCheckEvent } from '#core/file-integrity-check/file-integrity-interactor.ts';
import { FileCheckCubit } from './file-check-cubit.ts';

test('the first file that fails decides, until the next reset', async () => {
  const fileCheckStream = new Subject<FileCheckEvent>();
  const cubit = new FileCheckCubit({ fileCheckStream });
  const outcomes = ['skipped', 'passed', 'failed', 'failed', 'passed'] as const;
  const statuses = outcomes.map((outcome, index) => {
    fileCheckStream.next({ outcome, path: `file${index}` });
    return cubit.state.status;
  });
  // The skipped file changes nothing, and after file2 fails, neither file3's failure nor file4's
  // pass replaces it.
  expect(statuses).toEqual(['idle', 'passed', 'failed', 'failed', 'failed']);
  expect(cubit.state.failedFilePath).toBe('file2');
  cubit.reset();
  expect(cubit.state).toEqual({ status: 'idle' });
  await cubit.close();
  // Closing the cubit has to drop its subscription to the stream.
  expect(fileCheckStream.observed).toBe(false);
});
