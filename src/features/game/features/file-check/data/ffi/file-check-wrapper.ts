/*
 * Passes the client's request to check a game file on to FileIntegrityInteractor.
 */
import { getIt } from '#core/di/get-it.ts';
import { FileIntegrityInteractor } from '#core/file-integrity-check/file-integrity-interactor.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { text } from '#game/core/client-interaction/parameter.ts';

@ClientCallableClass('fileCheck')
export class FileCheckWrapper {
  @ClientCallable(text)
  checkFile(filePath: string) {
    // The call returns no result; the outcome arrives through the interactor's fileCheckStream.
    void getIt.get(FileIntegrityInteractor).verifyGameFile(filePath);
  }
}
