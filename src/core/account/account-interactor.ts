/*
 * Holds one account record in memory, tied to the uid it was fetched for. Questions go through
 * #fetch, which asks the back end only if no record fits the current account. Failures are logged
 * and turn into a default or an absent value, and the next question tries again.
 */
import type { AccountStoreRepository } from '#core/auth/account-store-repository.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { AccountEntity, AccountRepository } from './account-repository.ts';

class AccountFetchNonFatalException extends NonFatalException {
  constructor(original: unknown) {
    super(`cause: ${original}`);
    // The message holds only the error's text; the cause keeps the error itself.
    this.cause = original;
  }
}

/** Keeps the account's record once it was fetched. Nothing here fails. */
export class AccountInteractor extends Loggable {
  protected override readonly logSource = 'account';

  #cached: { uid: string | undefined; account: AccountEntity } | undefined;

  constructor(
    private readonly repository: AccountRepository,
    private readonly accountStore: AccountStoreRepository,
  ) {
    super();
  }

  /**
   * Asks even if a record is there. If that fails, the old record stays.
   */
  async refresh(): Promise<void> {
    await this.#load('Failed to refresh account');
  }

  async isNewAccount(): Promise<boolean> {
    return (await this.#fetch())?.isNewAccount ?? false;
  }

  /** Absent when the back end doesn't keep this mark, or can't be asked. */
  async isFtueIntroShown(): Promise<boolean | undefined> {
    return (await this.#fetch())?.ftueIntroShown;
  }

  async markFtueIntroShown(): Promise<void> {
    const account = await this.#fetch();
    if (!account || !this.#cached) return;
    // Changed before the request, so the intro counts as shown for this session even if the POST
    // fails.
    this.#cached.account = { ...account, ftueIntroShown: true };
    if (account.ftueIntroShown === undefined) return;
    try {
      await this.repository.markFtueIntroShown();
    } catch (error) {
      this.#report(error, 'Failed to mark the FTUE intro as shown');
    }
  }

  /** The record as far as it is loaded, for who can't wait. */
  get account(): AccountEntity | undefined {
    const cached = this.#cached;
    // Once the uid changes, the old record no longer matches and counts as absent, without being
    // cleared.
    return cached?.uid === this.accountStore.getAccountUuid() ? cached?.account : undefined;
  }

  async #fetch(): Promise<AccountEntity | undefined> {
    if (!this.account) await this.#load('Failed to fetch account');
    return this.account;
  }

  async #load(failure: string): Promise<void> {
    const uid = this.accountStore.getAccountUuid();
    try {
      const account = await this.repository.getAccount();
      // The account may change during the request. If it went from "a" to "b", the answer for "a"
      // is dropped.
      if (uid === this.accountStore.getAccountUuid()) this.#cached = { uid, account };
    } catch (error) {
      this.#report(error, failure);
    }
  }

  #report(error: unknown, message: string): void {
    this.logHandle(new AccountFetchNonFatalException(error), `[AccountInteractor] ${message}`);
  }
}
