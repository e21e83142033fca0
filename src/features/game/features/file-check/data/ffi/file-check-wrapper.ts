import { getIt } from '#core/di/get-it.ts';
import {
  ClientCallable,
  ClientCallableClass,
} from '#game/core/client-interaction/client-callable.ts';
import { text } from '#game/core/client-interaction/parameter.ts';
import { FileIntegrityInteractor } from '../../domain/file-integrity-interactor.ts';

@ClientCallableClass('fileCheck')
export class FileCheckWrapper {
  @ClientCallable(text)
  checkFile(filePath: string) {
    void getIt.get(FileIntegrityInteractor).verifyGameFile(filePath);
  }
}
