import * as v from 'valibot';
import type { AppDatabase } from '#core/database/app-database.ts';
import type { ServerInfoEntity } from './server-info-entity.ts';

/** The server that each account has selected last. */
export class SelectedServerDao {
  constructor(private readonly database: AppDatabase) {}

  async getServerId(uid: string): Promise<number | undefined> {
    const [row] = await this.database.select(
      v.object({ server_id: v.number() }),
      'SELECT server_id FROM selected_server_cache WHERE account_uid = ?',
      [uid],
    );
    return row?.server_id;
  }

  async save(uid: string, { serverId, isPrimary }: ServerInfoEntity): Promise<void> {
    await this.database.run(
      'INSERT OR REPLACE INTO selected_server_cache (account_uid, server_id, is_primary) VALUES (?, ?, ?)',
      [uid, serverId, Number(isPrimary)],
    );
  }
}
