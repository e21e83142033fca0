/*
 * Reads and writes characters through the API of the game server that the caller names. The public
 * methods shape a request and check its answer with a schema, while `#request` adds the server's
 * address and number to it. Creating is the delicate case: when the outcome is unclear, the
 * character is read back before the call is reported as failed.
 */
import * as v from 'valibot';
import type { Dio, RequestOptions } from '#core/http/dio.ts';
import { outcomeOf } from '#core/http/outcome.ts';
import { freshAnswer, sentOnce } from '#core/http/request-extras.ts';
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
  /**
   * Resolved against the repository's base address, so it may be relative or complete.
   */
  readonly apiUrl?: string;
}

interface NewCharacter {
  username: string;
  gender: Gender;
  startSkinObjectId: number;
}

const path = 'api/v1/characters';
/**
 * The answer to a creation is checked for the key and id alone; the other fields come from the
 * request.
 */
const created = v.object({ account_key: v.string(), char_id: maybe(integer) });

/** Characters live on their game server's own API, which tells writes apart by their keys. */
export class CharacterRepository {
  constructor(
    private readonly dio: Dio,
    private readonly baseUrl: string,
  ) {}

  /**
   * The server answers with a list even for one character. An empty list gives undefined, which
   * means that there is no character and is not an error.
   */
  async getCharacter(server: GameApi, extra = {}): Promise<CharacterEntity | undefined> {
    const answer = await this.#request(server, { path, query: { limit: 1 }, extra });
    return v.parse(v.array(characterApiModel), answer)[0];
  }

  /** Without a clear answer the server knows whether there is a character now. */
  async createCharacter(server: GameApi, wish: NewCharacter): Promise<CharacterEntity> {
    // A clear failure is thrown at once. An unknown outcome, where the request may have reached
    // the server, leads to a read with `freshAnswer`; if that finds a character it is the result,
    // otherwise the original error is thrown. An error of the read itself goes to the caller
    // instead.
    const outcome = await outcomeOf(this.#create(server, wish));
    if (outcome.kind === 'done') return outcome.answer;
    const character =
      outcome.kind === 'unknown' ? await this.getCharacter(server, freshAnswer) : undefined;
    if (!character) throw outcome.error;
    return character;
  }

  async #create(server: GameApi, wish: NewCharacter): Promise<CharacterEntity> {
    const { username, gender, startSkinObjectId } = wish;
    const data = { username, sex: gender, ftue_start_skin: startSkinObjectId };
    // `sentOnce` goes with the creation because `createCharacter` settles a doubtful outcome by
    // reading, not by posting again.
    const answer = await this.#request(server, { method: 'POST', path, data, extra: sentOnce });
    const { account_key: accountKey, char_id: charId } = v.parse(created, answer);
    // Built from the wish and the two answered fields, so level, cash and the other counts stay
    // undefined until the character is read.
    return { ...wish, accountKey, charId, tutorialStatus: 'notStarted' };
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
    // The status goes out as its place in the list, so 'completed' is sent as 2 and 'notStarted'
    // as 0. Without a status the field stays undefined, not 0.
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

  /**
   * Creation, tutorial progress and start vehicle post to the same path; the keys in the body tell
   * them apart.
   */
  #post(server: GameApi, data: object): Promise<unknown> {
    return this.#request(server, { method: 'POST', path, data });
  }

  /**
   * Address and headers come after the spread, so they replace any that the options carry. A
   * server without an address is refused before anything is sent.
   */
  async #request({ serverId, apiUrl }: GameApi, options: RequestOptions): Promise<unknown> {
    if (apiUrl === undefined) throw new Error(`Server ${serverId} has no API address`);
    const baseUrl = new URL(apiUrl.trim(), this.baseUrl).href;
    const headers = { 'Server-Number': String(serverId) };
    return (await this.dio.request({ ...options, baseUrl, headers })).data;
  }
}
