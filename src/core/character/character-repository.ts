import * as v from 'valibot';
import type { Dio, RequestOptions } from '#core/http/dio.ts';
import { integer, maybe } from '#core/json/schemas.ts';
import {
  type CharacterEntity,
  characterApiModel,
  type FtueStartVehicle,
  type FtueStatus,
  ftueStatuses,
  type Gender,
} from './character-entity.ts';

/** A `ServerInfoEntity` is one. A call fails for a server without an API. */
export interface GameApi {
  readonly serverId: number;
  readonly apiUrl?: string;
}

const path = 'api/v1/characters';
const created = v.object({ account_key: v.string(), char_id: maybe(integer) });

/** Characters live on their game server's own API, which tells writes apart by their keys. */
export class CharacterRepository {
  constructor(
    private readonly dio: Dio,
    private readonly baseUrl: string,
  ) {}

  async getCharacter(server: GameApi): Promise<CharacterEntity | undefined> {
    const answer = await this.#request(server, { path, query: { limit: 1 } });
    return v.parse(v.array(characterApiModel), answer)[0];
  }

  async createCharacter(
    server: GameApi,
    { username, gender, skin }: { username: string; gender: Gender; skin: number },
  ): Promise<CharacterEntity> {
    const answer = await this.#post(server, { username, sex: gender, ftue_start_skin: skin });
    const { account_key: accountKey, char_id: charId } = v.parse(created, answer);
    return { username, gender, accountKey, charId, tutorialStatus: 'notStarted' };
  }

  async getRandomName(server: GameApi, country: string, gender: Gender): Promise<string> {
    const request = { path: `${path}/usernames/random`, query: { country, gender } };
    return v.parse(v.object({ username: v.string() }), await this.#request(server, request))
      .username;
  }

  async updateFtueProgress(
    server: GameApi,
    { status, step }: { status?: FtueStatus; step?: number },
  ): Promise<void> {
    await this.#post(server, {
      ftue_status: status && ftueStatuses.indexOf(status),
      ftue_step: step,
    });
  }

  async updateStartVehicle(server: GameApi, vehicle: FtueStartVehicle): Promise<void> {
    await this.#post(server, {
      ftue_vehicle_model: vehicle.model,
      ftue_vehicle_color_1: vehicle.color1,
      ftue_vehicle_color_2: vehicle.color2,
    });
  }

  /** Gives the new count. */
  async incrementMicroSession(server: GameApi): Promise<number> {
    const request = { method: 'POST', path: `${path}/micro-session/increment` };
    const answer = await this.#request(server, request);
    return v.parse(v.object({ micro_session: integer }), answer).micro_session;
  }

  #post(server: GameApi, data: object): Promise<unknown> {
    return this.#request(server, { method: 'POST', path, data });
  }

  async #request({ serverId, apiUrl }: GameApi, options: RequestOptions): Promise<unknown> {
    if (apiUrl === undefined) throw new Error(`Server ${serverId} has no API address`);
    const baseUrl = new URL(apiUrl.trim(), this.baseUrl).href;
    const headers = { 'Server-Number': String(serverId) };
    return (await this.dio.request({ ...options, baseUrl, headers })).data;
  }
}
