import { routeFetch } from './fetch.ts';

// For a page with a host of its own, from wherever it was served: nothing of the world but its back end.
routeFetch({ online: true, connection: new AbortController().signal });
