/*
 * Reads and changes the signed-in account over HTTP. Every call goes through #request, and only
 * the read looks at the answer, which is checked and renamed by the schema. Errors are passed on
 * to the caller.
 */
import * as v from 'valibot';
import type { Dio } from '#core/http/dio.ts';
import { Loggable } from '#core/log/loggable.ts';

/**
 * A missing or null is_new_account becomes false, but a missing or null ftue_intro_shown becomes
 * undefined, which callers must tell from false. A value of another type, such as "yes", makes the
 * parse throw.
 */
const account = v.pipe(
  v.object({
    is_new_account: v.nullish(v.boolean(), false),
    ftue_intro_shown: v.nullish(v.boolean()),
  }),
  v.transform((dto) => ({
    isNewAccount: dto.is_new_account,
    ftueIntroShown: dto.ftue_intro_shown ?? undefined,
  })),
);

export type AccountEntity = v.InferOutput<typeof account>;

/** The back end's record of the signed-in account. */
export class AccountRepository extends Loggable {
  protected override readonly logSource = 'account';

  constructor(
    private readonly dio: Dio,
    private readonly baseUrl: string,
  ) {
    super();
  }

  async getAccount(): Promise<AccountEntity> {
    this.logDebug('[AccountRepository] Fetching account');
    return v.parse(account, (await this.#request('GET', '')).data);
  }

  async saveFirebaseAppInstanceId(id: string): Promise<void> {
    this.logDebug('[AccountRepository] Saving the Firebase App Instance ID');
    await this.#request('PATCH', '', { firebase_app_instance_id: id });
  }

  async saveAppsflyerId(id: string): Promise<void> {
    await this.#request('PATCH', '', { appsflyer_id: id });
  }

  async markFtueIntroShown(): Promise<void> {
    this.logDebug('[AccountRepository] Marking the FTUE intro cinematic as shown');
    await this.#request('POST', '/attrs', { ftue_intro_shown: true });
  }

  #request(method: string, below: string, data?: object) {
    const path = `api/v1/accounts/me${below}`;
    // Only requests without data expect JSON; the answers to the others go unread.
    const responseType = data ? 'text' : 'json';
    return this.dio.request({ method, baseUrl: this.baseUrl, path, data, responseType });
  }
}
