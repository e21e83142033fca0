import type { Observable } from 'rxjs';

// What stands behind these arrives after the first screen, with `installMainFlow`.

/** The game's own files, as the client needs them for a server. */
export abstract class MainCache {
  abstract readonly isReady: boolean;
  abstract readonly readyStream: Observable<boolean>;
  /** Checks all of them anew; what goes wrong is told by its own state. */
  abstract recheck(): Promise<void>;
}

/** The content of the hard tutorial, which comes with the application. */
export abstract class TutorialPack {
  /** Callers share one installation; it fails with what went wrong. */
  abstract ensureReady(): Promise<void>;
}

export abstract class ClientLibrary {
  /** The path of the one to load; nothing for the packaged one. */
  abstract prepare(): Promise<string | undefined>;
}
