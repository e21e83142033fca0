/*
 * Keeps the last known character of an account on each server in a table, along with how its
 * synchronisation stands. Reading checks the rows against a schema. There are two ways of writing:
 * `saveCharacter` replaces the whole row after an answer, while `updateSyncStatus` touches just
 * the status and time.
 */
import * as v from 'valibot';
import type { AppDatabase } from '#core/database/app-database.ts';
import { maybe } from '#core/json/schemas.ts';
import { type CharacterEntity, genders } from './character-entity.ts';

const syncStatuses = ['notStarted', 'loading', 'loaded', 'error'] as const;
export type ServerCharacterSyncStatus = (typeof syncStatuses)[number];

const number = maybe(v.number());
/**
 * The keys match the aliases in the SELECT below. An unfamiliar gender is read as 'male' and an
 * unfamiliar status as 'notStarted', so such a value doesn't make the reading fail.
 */
const row = v.object({
  serverId: v.number(),
  username: maybe(v.string()),
  gender: maybe(v.fallback(v.picklist(genders), 'male')),
  charId: number,
  carsCount: number,
  houseId: number,
  businessId: number,
  level: number,
  cash: number,
  updatedAt: v.number(),
  syncStatus: v.fallback(v.picklist(syncStatuses), 'notStarted'),
});

/** What was last known of an account's character on a server; without a name there is none. */
export type ServerCharacterEntity = Readonly<v.InferOutput<typeof row>>;

export class ServerCharacterDao {
  constructor(private readonly database: AppDatabase) {}

  /**
   * Gives a row for servers without a character too, as long as a status was once written for
   * them.
   */
  getAllCharacters(uid: string): Promise<ServerCharacterEntity[]> {
    return this.database.select(
      row,
      `SELECT server_id AS serverId, username, gender, char_id AS charId, cars_count AS carsCount,
         house_id AS houseId, business_id AS businessId, level, cash, updated_at AS updatedAt,
         sync_status AS syncStatus
       FROM server_characters WHERE account_uid = ?`,
      [uid],
    );
  }

  /** The account key is a secret: its column stays empty. */
  async saveCharacter(
    serverId: number,
    uid: string,
    it: CharacterEntity | undefined,
  ): Promise<void> {
    // A conflicting row is replaced as a whole, so nothing of the earlier character survives.
    // Without a character its columns get undefined, and the row then says 'loaded' with no name:
    // the server was asked and had none. The values must stay in the order of the columns.
    await this.database.run(
      `INSERT OR REPLACE INTO server_characters (server_id, account_uid, updated_at, sync_status,
         username, gender, account_key, char_id, cars_count, house_id, business_id, level, cash)
       VALUES (?, ?, ?, 'loaded', ?, ?, ?, ?, ?, ?, ?, ?, ?)`,
      [
        ...[serverId, uid, Date.now(), it?.username, it?.gender, it && '', it?.charId],
        ...[it?.carsCount, it?.houseId, it?.businessId, it?.level, it?.cash],
      ],
    );
  }

  /** The character stays as it was. */
  async updateSyncStatus(
    serverId: number,
    uid: string,
    status: ServerCharacterSyncStatus,
  ): Promise<void> {
    // The first status for a server inserts a row without a character. On a conflict `excluded`
    // stands for the values just offered, and columns not named in the update keep theirs. REPLACE
    // would lose the character here.
    await this.database.run(
      `INSERT INTO server_characters (server_id, account_uid, updated_at, sync_status)
       VALUES (?, ?, ?, ?)
       ON CONFLICT DO UPDATE SET updated_at = excluded.updated_at, sync_status = excluded.sync_status`,
      [serverId, uid, Date.now(), status],
    );
  }
}
