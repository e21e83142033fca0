/*
 * Reduces the stream of file check outcomes to one status, in which the first failure sticks along
 * with its path.
 */
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { FileIntegrityInteractor } from '#core/file-integrity-check/file-integrity-interactor.ts';

interface FileCheckState {
  status: 'idle' | 'passed' | 'failed';
  failedFilePath?: string;
}

/** Whether a game file was found changed; once it was, only `reset` forgets it. */
export class FileCheckCubit extends BaseBloc<FileCheckState> {
  constructor({ fileCheckStream }: Pick<FileIntegrityInteractor, 'fileCheckStream'>) {
    super({ status: 'idle' });
    this.listen('fileChecks', fileCheckStream, ({ outcome, path }) => {
      // A skipped check says nothing about the file, so it must not count as passed.
      if (this.state.status === 'failed' || outcome === 'skipped') return;
      this.safeEmit(
        outcome === 'failed' ? { status: outcome, failedFilePath: path } : { status: outcome },
      );
    });
  }

  reset(): void {
    // The new state has no failedFilePath, so the old path goes too.
    this.safeEmit({ status: 'idle' });
  }
}
