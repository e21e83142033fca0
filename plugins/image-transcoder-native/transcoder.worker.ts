/*
 * Reads a picture file, scales it down, encodes it as WebP and writes the copy, all within a
 * worker.
 */
import { deviceFiles } from '../../src/platform/files/device-files.ts';
import { serveOperations } from '../../src/platform/files/file-worker.ts';
import type { TranscodeFailureKind, TranscodeReply, TranscodeRequest } from './image-transcoder.ts';
import { scaledDown, takePicture } from './scaled-down.ts';

async function transcode(request: TranscodeRequest): Promise<TranscodeReply> {
  // Names the step under way and is moved on before the next one begins. A throw inside scaledDown
  // is thus reported as 'decodeFailed'.
  let kind: TranscodeFailureKind = 'sourceUnreadable';
  try {
    const source = await (await deviceFiles.fileHandle(request.sourcePath)).getFile();
    kind = 'decodeFailed';
    const canvas = await scaledDown(source, request.maxLongestSide);
    // Read now, because takePicture sets the canvas width to 0.
    const { width, height } = canvas;
    kind = 'encodeFailed';
    const quality = request.quality / 100;
    const copy = await takePicture(canvas, { type: 'image/webp', quality });
    kind = 'destinationUnwritable';
    await deviceFiles.write(request.destinationPath, copy);
    return { width, height, byteSize: copy.size };
  } catch (error) {
    return { kind, detail: String(error) };
  }
}

export type TranscoderOperations = { transcode: typeof transcode };

serveOperations({ transcode });
