import * as v from 'valibot';
import type { Statements } from './app-database.ts';

export const schemaVersion = 5;

const analyticsEventsCache = `CREATE TABLE IF NOT EXISTS analytics_events_cache (
  id INTEGER NOT NULL PRIMARY KEY AUTOINCREMENT,
  source_type TEXT NOT NULL,
  event_json TEXT NOT NULL,
  created_at INTEGER NOT NULL,
  retry_count INTEGER NOT NULL DEFAULT 0
)`;

const serverCharacters = `CREATE TABLE IF NOT EXISTS server_characters (
  server_id INTEGER NOT NULL,
  account_uid TEXT NOT NULL,
  username TEXT,
  level INTEGER,
  cash INTEGER,
  cars_count INTEGER,
  house_id INTEGER,
  business_id INTEGER,
  gender TEXT,
  account_key TEXT,
  char_id INTEGER,
  updated_at INTEGER NOT NULL,
  sync_status TEXT NOT NULL DEFAULT 'notStarted',
  PRIMARY KEY (server_id, account_uid)
)`;

const selectedServerCache = `CREATE TABLE IF NOT EXISTS selected_server_cache (
  account_uid TEXT NOT NULL PRIMARY KEY,
  server_id INTEGER NOT NULL,
  is_primary INTEGER NOT NULL
)`;

const indexes = [
  'idx_source_type ON analytics_events_cache(source_type)',
  'idx_created_at ON analytics_events_cache(created_at)',
  'idx_server_characters_updated_at ON server_characters(updated_at)',
  'idx_server_characters_account_uid ON server_characters(account_uid)',
];

/** Brings a file of an earlier version, 0 for an empty one, to the current version. */
export async function migrate(sql: Statements, from: number, log: (line: string) => void) {
  if (from === 0) {
    log(`Database onCreate: schemaVersion=${schemaVersion}`);
    for (const table of [analyticsEventsCache, serverCharacters, selectedServerCache]) {
      await sql.run(table);
    }
  } else {
    log(`Database onUpgrade start: from=${from} to=${schemaVersion}`);
    await upgrade(sql, from, log);
    log(`Database onUpgrade success: from=${from} to=${schemaVersion}`);
  }
  for (const index of indexes) await sql.run(`CREATE INDEX IF NOT EXISTS ${index}`);
  await sql.run(`PRAGMA user_version = ${schemaVersion}`);
}

async function upgrade(sql: Statements, from: number, log: (line: string) => void) {
  if (from < 2) {
    log('Migration v1→v2: create server_character table');
    await sql.run(serverCharacters);
  }
  if (from < 3) {
    log('Migration v2→v3: create selected_server_cache table');
    await sql.run(selectedServerCache);
  }
  if (from === 3) {
    log('Migration v3→v4 start: simplify selected_server_cache');
    await sql.run('DROP TABLE IF EXISTS selected_server_cache_old');
    await sql.run('ALTER TABLE selected_server_cache RENAME TO selected_server_cache_old');
    await sql.run(selectedServerCache);
    const [old] = await sql.select(
      v.object({ c: v.number() }),
      'SELECT COUNT(*) AS c FROM selected_server_cache_old',
    );
    await sql.run(
      `INSERT INTO selected_server_cache (account_uid, server_id, is_primary)
       SELECT account_uid, server_id, is_primary FROM selected_server_cache_old`,
    );
    await sql.run('DROP TABLE IF EXISTS selected_server_cache_old');
    log(`Migration v3→v4 done: copied ${old?.c} rows`);
  }
}
