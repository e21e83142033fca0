import * as v from 'valibot';
import type { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import type { Dio } from '#core/http/dio.ts';
import type { TrustedHosts } from '#core/http/trusted-hosts.ts';
import { Loggable } from '#core/log/loggable.ts';
import {
  type ServerInfoEntity,
  serverInfoApiModel,
  withPrimaryMark,
} from './server-info-entity.ts';

/** The back end's list of game servers, and its recommendation among them. */
export class ServerRepository extends Loggable {
  protected override readonly logSource = 'server';
  /** It tells where its account has characters, so no other account may see it. */
  #list: { uid: string | undefined; servers: readonly ServerInfoEntity[] } | undefined;

  constructor(
    private readonly dio: Dio,
    private readonly baseUrl: string,
    private readonly accountStore: AccountStoreRepository,
    private readonly trustedHosts: TrustedHosts,
  ) {
    super();
  }

  /** Nothing before the first fetch. */
  get servers(): readonly ServerInfoEntity[] | undefined {
    return this.#list?.uid === this.accountStore.getAccountUuid() ? this.#list?.servers : undefined;
  }

  async syncServerInfos(countryCode: string | undefined): Promise<void> {
    const uid = this.accountStore.getAccountUuid();
    const answer = await this.#get('api/v1/servers', { country_code: countryCode });
    const servers = v.parse(v.array(serverInfoApiModel), answer);
    this.#trust(servers);
    if (uid === this.accountStore.getAccountUuid()) this.#list = { uid, servers };
  }

  updatePrimaryStatusInCache(isPrimary: boolean, serverId: number): void {
    if (!this.#list) return;
    this.#list.servers = this.#list.servers.map((it) => withPrimaryMark(it, isPrimary, serverId));
  }

  async selectBestServer(
    candidates: readonly ServerInfoEntity[],
    countryCode: string,
    uid: string | undefined,
  ): Promise<ServerInfoEntity | undefined> {
    if (uid === undefined) return emptiestServer(candidates, countryCode);
    this.logDebug(
      `[ServerRecommendRepository] Getting recommended server with country code: ${countryCode}`,
    );
    const query = { account_uid: uid, country_code: countryCode };
    const best = v.parse(serverInfoApiModel, await this.#get('api/v1/servers/recommended', query));
    if (candidates.length === 0) {
      this.#trust([best]);
      return best;
    }
    return (
      candidates.find(({ serverId }) => serverId === best.serverId) ??
      emptiestServer(candidates, countryCode)
    );
  }

  #trust(servers: readonly ServerInfoEntity[]): void {
    this.trustedHosts.add(servers.flatMap(({ apiUrl }) => apiUrl ?? []));
  }

  async #get(path: string, query: Record<string, unknown>): Promise<unknown> {
    return (await this.dio.request({ baseUrl: this.baseUrl, path, query })).data;
  }
}

/** Of the servers without a character, in the player's country if it has one; a tie goes to the later. */
function emptiestServer(candidates: readonly ServerInfoEntity[], countryCode: string) {
  const pool = candidates.filter(({ characterExists }) => !characterExists);
  const near = pool.filter((it) => it.countryCode?.toLowerCase() === countryCode.toLowerCase());
  return (near.length > 0 ? near : pool)
    .toSorted((a, b) => b.playersOnline - a.playersOnline)
    .at(-1);
}
