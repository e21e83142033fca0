import * as v from 'valibot';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import {
  SqliteConnection,
  SqliteException,
  type SqlValue,
} from '#platform/storage/sqlite-connection.ts';
import { migrate, schemaVersion } from './schema.ts';

class DatabaseNonFatalException extends NonFatalException {}

/** For the `?` of a statement; an absent value is NULL. */
type Values = readonly (SqlValue | undefined)[];

export interface Statements {
  /** The rows, keyed by column name, each read by the schema. */
  select<T>(row: v.GenericSchema<unknown, T>, sql: string, values?: Values): Promise<T[]>;
  /** Gives the number of rows that were changed. */
  run(sql: string, values?: Values): Promise<number>;
}

function statementsOn(connection: SqliteConnection): Statements {
  const run = (sql: string, values: Values = []) =>
    connection.run(
      sql,
      values.map((value) => value ?? null),
    );
  return {
    select: async (row, sql, values) => v.parse(v.array(row), (await run(sql, values)).rows),
    run: async (sql, values) => (await run(sql, values)).changes,
  };
}

async function inTransaction<T>(sql: Statements, work: (sql: Statements) => Promise<T>) {
  await sql.run('BEGIN');
  try {
    const result = await work(sql);
    await sql.run('COMMIT');
    return result;
  } catch (error) {
    // Some failures have rolled back by themselves.
    await sql.run('ROLLBACK').catch(() => {});
    throw error;
  }
}

/**
 * The local caches (tables: `schema.ts`). Nothing is loaded before the first statement; statements
 * and transactions run one after the other, in the order in which they were asked for.
 */
export class AppDatabase extends Loggable implements Statements {
  protected override readonly logSource = 'database';

  #connection: SqliteConnection | undefined;
  #isOpen = false;
  #isClosed = false;
  #last: Promise<unknown> = Promise.resolve();

  /** Without a file's name the database lives in memory. */
  constructor(private readonly file?: string) {
    super();
  }

  select<T>(row: v.GenericSchema<unknown, T>, sql: string, values?: Values): Promise<T[]> {
    return this.#inTurn((statements) => statements.select(row, sql, values));
  }

  run(sql: string, values?: Values): Promise<number> {
    return this.#inTurn((statements) => statements.run(sql, values));
  }

  /** `work` must use the statements that it is given: the database's own wait for its end. */
  transaction<T>(work: (sql: Statements) => Promise<T>): Promise<T> {
    return this.#inTurn((statements) => inTransaction(statements, work));
  }

  /** What is still under way is never answered. */
  dispose(): void {
    this.#isClosed = true;
    this.#connection?.close();
  }

  #inTurn<T>(work: (sql: Statements) => Promise<T>): Promise<T> {
    const result = this.#last.then(async () => {
      if (this.#isClosed) return new Promise<T>(() => {});
      const connection = await this.#open();
      try {
        return await work(statementsOn(connection));
      } catch (error) {
        if (!(error instanceof SqliteException && error.isDamage)) throw error;
        await this.#recreate(connection, error);
        return work(statementsOn(connection));
      }
    });
    this.#last = result.catch(() => {});
    return result;
  }

  async #open(): Promise<SqliteConnection> {
    if (this.#connection && this.#isOpen) return this.#connection;
    this.#connection?.close();
    const connection = new SqliteConnection();
    this.#connection = connection;
    try {
      const hindrance = await connection.open(this.file);
      if (hindrance) this.logWarning(`The database stays in memory for this run: ${hindrance}`);
      await this.#migrate(statementsOn(connection));
    } catch (error) {
      await this.#recreate(connection, error);
    }
    this.#isOpen = true;
    return connection;
  }

  async #migrate(sql: Statements): Promise<void> {
    const [stored] = await sql.select(
      v.object({ user_version: v.number() }),
      'PRAGMA user_version',
    );
    const from = stored?.user_version ?? 0;
    if (from === schemaVersion) return;
    try {
      await inTransaction(sql, () => migrate(sql, from, (line) => this.logInfo(line)));
    } catch (error) {
      if (from > 0) {
        this.#report(error, `Database onUpgrade failed: from=${from} to=${schemaVersion}`);
      }
      throw error;
    }
  }

  /** It holds only caches, so a file that can't be used is given up. */
  async #recreate(connection: SqliteConnection, cause: unknown): Promise<void> {
    this.#isOpen = false;
    this.#report(cause, 'Failed to open database, trying to recreate');
    try {
      await connection.recreate();
    } catch (error) {
      this.#report(error, 'Failed to delete corrupted database file');
    }
    await this.#migrate(statementsOn(connection));
    this.#isOpen = true;
  }

  #report(original: unknown, message: string): void {
    this.logHandle(new DatabaseNonFatalException({ original }), message);
  }
}
