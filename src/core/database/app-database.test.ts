/*
 * Exercises the database through real SQLite files: upgrades from older versions, recovery from
 * unusable files, a file already in use, and transactions in the queue. Old or damaged files are
 * prepared over a bare connection, then opened through AppDatabase. The log history shows whether
 * a recovery took place.
 */
import * as v from 'valibot';
import { expect, onTestFinished, test } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { Talker } from '#core/log/talker.ts';
import { SqliteConnection } from '#platform/storage/sqlite-connection.ts';
import { AppDatabase } from './app-database.ts';

/**
 * A fresh name per file keeps the tests apart.
 */
const newFile = () => `${crypto.randomUUID()}.db`;
const logged = () => getIt.get(Talker).history.map(({ message }) => message);

function open(file?: string) {
  const database = new AppDatabase(file);
  // Disposing closes the connection even when the test fails.
  onTestFinished(() => database.dispose());
  return database;
}

/**
 * Bypasses AppDatabase, so no migration touches the prepared file. It is closed before the name is
 * returned, which leaves the file free to be opened.
 */
async function fileWith(...statements: string[]) {
  const [file, connection] = [newFile(), new SqliteConnection()];
  await connection.open(file);
  for (const statement of statements) await connection.run(statement);
  connection.close();
  return file;
}

const rowsOf = (database: AppDatabase, sql: string) => database.select(v.unknown(), sql);
const selections = (database: AppDatabase) =>
  rowsOf(database, 'SELECT * FROM selected_server_cache');
const select = "INSERT INTO selected_server_cache VALUES ('ana', 2, 1)";
const selection = { account_uid: 'ana', server_id: 2, is_primary: 1 };
const events = 'CREATE TABLE analytics_events_cache (id, source_type, event_json, created_at)';
const characters = 'CREATE TABLE server_characters (account_uid, updated_at)';

// Version 1 has no selection table, so the upgrade must create an empty one. Version 3 has one
// with a `name` column, which must go while the rest of the row stays.
test.each([
  [1, [events], []],
  [
    3,
    [
      events,
      characters,
      'CREATE TABLE selected_server_cache (account_uid, name, server_id, is_primary)',
      "INSERT INTO selected_server_cache VALUES ('ana', 'Two', 2, 1)",
    ],
    [selection],
  ],
])('a file of version %i is upgraded and keeps its rows', async (version, statements, kept) => {
  const database = open(
    await fileWith(
      ...statements,
      "INSERT INTO analytics_events_cache VALUES (7, 'api', '{}', 0)",
      `PRAGMA user_version = ${version}`,
    ),
  );
  expect(await selections(database)).toEqual(kept);
  expect(await rowsOf(database, 'SELECT id FROM analytics_events_cache')).toEqual([{ id: 7 }]);
  expect(await rowsOf(database, "SELECT 1 FROM sqlite_master WHERE name LIKE 'idx%'")).toHaveLength(
    4,
  );
  // The upgrade must also record the new version, or the next start would migrate again.
  expect(await rowsOf(database, 'PRAGMA user_version')).toEqual([{ user_version: 5 }]);
});

// The first file claims version 3 but has no tables to upgrade. The second claims the current
// version, so migration is skipped and the broken index definition comes to light only when a
// statement runs.
test.each([
  ['that cannot be upgraded', ['PRAGMA user_version = 3']],
  [
    'whose damage shows only at a statement',
    [
      'CREATE TABLE selected_server_cache (account_uid)',
      'CREATE INDEX other ON selected_server_cache (account_uid)',
      'PRAGMA user_version = 5',
      'PRAGMA writable_schema = ON',
      "UPDATE sqlite_master SET sql = 'CREATE nonsense' WHERE name = 'other'",
    ],
  ],
])('a file %s is reported and made anew', async (_, statements) => {
  const database = open(await fileWith(...statements));
  // The statement that meets the damage is run again on the new database, so its row must be
  // there.
  await database.run(select);
  expect(await selections(database)).toEqual([selection]);
  expect(logged()).toContain('[database] Failed to open database, trying to recreate');
});

test('a second page works in memory and leaves the file as it is', async () => {
  const file = newFile();
  const first = open(file);
  await first.run(select);
  // The first database still holds the file, so the second starts empty in memory.
  expect(await selections(open(file))).toEqual([]);
  // Releases the file, so the next one to open it finds the stored row.
  first.dispose();
  expect(await selections(open(file))).toEqual([selection]);
});

test('a failed transaction undoes its own statements and nobody else’s', async () => {
  const database = open();
  const failed = database.transaction(async (sql) => {
    await sql.run("INSERT INTO selected_server_cache VALUES ('bo', 1, 0)");
    // Leaves out `updated_at`, which makes this insert fail after the first has succeeded.
    await sql.run('INSERT INTO server_characters (server_id, account_uid) VALUES (?, ?)', [
      1,
      'bo',
    ]);
  });
  // Asked for while the transaction is pending, it waits for the rollback and so is not undone
  // with it.
  const beside = database.run(select);
  await expect(failed).rejects.toThrow('updated_at');
  expect(await beside).toBe(1);
  expect(await selections(database)).toEqual([selection]);
});
