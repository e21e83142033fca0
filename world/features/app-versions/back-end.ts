import { ok, type Routes } from '../../server/route.ts';

/** The phone has 1.0.0: `LATEST_VERSION=1.1.0 ./start` offers an update, `MIN_VERSION` forces it. */
function versions() {
  const min_version = process.env.MIN_VERSION ?? '1.0.0';
  return { min_version, latest_version: process.env.LATEST_VERSION ?? min_version };
}

export const routes: Routes = {
  'GET /api/v1/client/versions': () => ok({ android: { direct: versions(), market: versions() } }),
};
