import { loadLibrary, type NativeLibraryHandle } from './native-library.ts';

const encoder = new TextEncoder();

/** First gets the library, then the texts of calls, which it hands over one at a time. */
self.onmessage = async ({ data }: MessageEvent<NativeLibraryHandle>) => {
  try {
    const runClientMethod = await loadLibrary(data, 'RunClientMethod');
    self.onmessage = (call: MessageEvent<string>) => {
      runClientMethod(encoder.encode(`${call.data}\0`));
    };
    self.postMessage(null);
  } catch (error) {
    self.postMessage(String(error));
  }
};
