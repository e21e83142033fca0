/** How the last request stands: none yet, in flight, succeeded, failed. */
export type RequestState = 'initial' | 'loading' | 'success' | 'error';
