/*
 * Runs one SQLite database for the page that started this worker. Requests are chained on `last`,
 * so each one starts after the previous one has been answered. `open` takes the file's pool or
 * falls back to memory, and `disk` and `database` keep the outcome for later statements and for
 * `recreate`.
 */
import initSqlite, { type Database, type SAHPoolUtil } from '@sqlite.org/sqlite-wasm';
import wasmUrl from '@sqlite.org/sqlite-wasm/sqlite3.wasm?url';
import type { SqliteAnswer, SqliteRequest } from './sqlite-connection.ts';

/** Long enough for the page before a reload to let go of the file. */
const patienceMs = 2000;

// These ways to the disk need isolation headers and start further threads; only the pool is used.
Object.assign(globalThis, {
  sqlite3ApiConfig: { disable: { vfs: { kvvfs: true, opfs: true, 'opfs-wl': true } } },
});
/**
 * Loading starts after the configuration above is set, because the library reads it while
 * initializing.
 */
const loading: ReturnType<typeof initSqlite> = Reflect.apply(initSqlite, undefined, [
  { locateFile: () => wasmUrl },
]);

let disk: { pool: SAHPoolUtil; path: string } | undefined;
let database: Database | undefined;

/** The lock is held until this thread ends. */
function lock(name: string): Promise<void> {
  return new Promise((resolve, reject) => {
    // The timeout limits only the wait for the lock. Once it is granted, the promise that never
    // settles keeps it.
    navigator.locks
      .request(name, { signal: AbortSignal.timeout(patienceMs) }, () => {
        resolve();
        return new Promise(() => {});
      })
      .catch(() => reject(new Error('Another page holds the database')));
  });
}

async function takePool(file: string): Promise<SAHPoolUtil> {
  await lock(`sqlite:${file}`);
  const sqlite = await loading;
  const options = {
    directory: `.sqlite-${file}`,
    initialCapacity: 3,
    preserveOnInitFailure: true,
    forceReinitIfPreviouslyFailed: true,
  };
  // The former holder's file handles close a little later than its lock.
  for (let attempt = 1; ; attempt++) {
    try {
      return await sqlite.installOpfsSAHPoolVfs(options);
    } catch (error) {
      // Ten attempts with nine pauses of 2000 / 10 = 200 ms between them: about 1.8 seconds of
      // waiting before the error gets out.
      if (attempt === 10) throw error;
      await new Promise((resolve) => setTimeout(resolve, patienceMs / 10));
    }
  }
}

async function connect(): Promise<void> {
  database = disk ? new disk.pool.OpfsSAHPoolDb(disk.path) : new (await loading).oo1.DB();
}

async function serve(request: SqliteRequest): Promise<unknown> {
  if (request.kind === 'statement') {
    if (!database) throw new Error('The database is not open');
    // `changes` counts the latest insert, update or delete, so after a select it still gives the
    // number of an earlier statement.
    const bind = request.values.length > 0 ? request.values : undefined;
    return { rows: database.selectObjects(request.sql, bind), changes: database.changes() };
  }
  if (request.kind === 'recreate') {
    // The database must be closed before the pool wipes its files. In memory there is no pool, and
    // a new database is empty anyway.
    database?.close();
    await disk?.pool.wipeFiles();
    return connect();
  }
  let hindrance: string | undefined;
  try {
    if (request.file) disk = { pool: await takePool(request.file), path: `/${request.file}` };
  } catch (error) {
    // The reason becomes the result instead of an error: `disk` stays undefined, so `connect`
    // opens a database in memory.
    hindrance = String(error);
  }
  await connect();
  return hindrance;
}

const answer = (message: SqliteAnswer) => self.postMessage(message);
let last = Promise.resolve();

self.onmessage = ({ data }: MessageEvent<SqliteRequest>) => {
  // A failed request is turned into an answer too, so the chain goes on with the next one. Errors
  // without a result code get 0.
  last = last
    .then(() => serve(data))
    .then(
      (result) => answer({ result }),
      (error) => answer({ message: String(error), resultCode: error?.resultCode ?? 0 }),
    );
};
