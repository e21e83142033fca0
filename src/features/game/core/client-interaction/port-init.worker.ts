import { loadLibrary, type NativeLibraryHandle } from './native-library.ts';

export interface PortInitialization {
  library: NativeLibraryHandle;
  port: MessagePort;
}

/** Hands the port for inbound calls to the client's library and says how that went. */
self.onmessage = async ({ data }: MessageEvent<PortInitialization>) => {
  try {
    const initialize = await loadLibrary(data.library, 'InitializeApiDLAndPort');
    const result = initialize(data.port);
    self.postMessage(result === 0 ? null : 'InitializeApiDLAndPort failed');
  } catch (error) {
    self.postMessage(String(error));
  }
};
