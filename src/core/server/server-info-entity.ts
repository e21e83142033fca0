import * as v from 'valibot';
import type { CharacterEntity } from '#core/character/character-entity.ts';
import { integer, maybe } from '#core/json/schemas.ts';

/** One game server. */
export interface ServerInfoEntity {
  readonly serverId: number;
  readonly regionId?: number;
  readonly name: string;
  readonly ip: string;
  readonly port: number;
  /** In milliseconds; 0 until it is measured. */
  readonly ping: number;
  readonly password: string;
  /** A server that is not online is under maintenance. */
  readonly isOnline: boolean;
  readonly playersOnline: number;
  readonly maxPlayers: number;
  /** Of the server's own API; it ends with a slash. */
  readonly apiUrl?: string;
  /** Alpha-3, as the back end writes it. */
  readonly countryCode?: string;
  readonly characterExists: boolean;
  readonly lang?: string;
  /** The account's character there, once it has been fetched. */
  readonly character?: CharacterEntity;
  readonly gameMap?: string;
  /** The account's main server. */
  readonly isPrimary: boolean;
}

export const isVelnoClassic = ({ gameMap }: ServerInfoEntity) => gameMap === 'velno_classic';

export const serverInfoApiModel = v.pipe(
  v.object({
    id: integer,
    name: v.string(),
    ip: v.string(),
    port: integer,
    password: v.string(),
    is_online: v.boolean(),
    players_online_count: integer,
    max_players_count: integer,
    start_datetime: v.number(),
    is_primary: v.nullish(v.boolean(), false),
    region_id: maybe(integer),
    color: maybe(v.string()),
    api_url: maybe(v.string()),
    country_code: maybe(v.string()),
    character_exists: v.nullish(v.boolean(), false),
    lang: maybe(v.string()),
    game_map: maybe(v.string()),
  }),
  v.transform(
    (dto): ServerInfoEntity => ({
      serverId: dto.id,
      regionId: dto.region_id,
      name: dto.name,
      ip: dto.ip,
      port: dto.port,
      ping: 0,
      password: dto.password,
      isOnline: dto.is_online,
      playersOnline: dto.players_online_count,
      maxPlayers: dto.max_players_count,
      apiUrl: dto.api_url?.endsWith('/') === false ? `${dto.api_url}/` : dto.api_url,
      countryCode: dto.country_code,
      characterExists: dto.character_exists,
      lang: dto.lang,
      gameMap: dto.game_map,
      isPrimary: dto.is_primary,
    }),
  ),
);

/** The server after the primary mark of `serverId` has changed: at most one has it. */
export function withPrimaryMark(server: ServerInfoEntity, isPrimary: boolean, serverId: number) {
  return {
    ...server,
    isPrimary: server.serverId === serverId ? isPrimary : server.isPrimary && !isPrimary,
  };
}
