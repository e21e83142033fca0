import type { Observable } from 'rxjs';

/** The game's own files, as the client needs them for a server. */
export interface MainCache {
  readonly isReady: boolean;
  readonly readyStream: Observable<boolean>;
  /** Checks all of them anew; what goes wrong is told by its own state. */
  recheck(): Promise<void>;
}

/** The content of the hard tutorial, which comes with the application. */
export interface TutorialPack {
  /** Callers share one installation; it fails with what went wrong. */
  ensureReady(): Promise<void>;
}
