/*
 * Talks to the back end about the bonus: reads its state, sends a claim and notes that the offer
 * was seen. All three go through #request, and failures are wrapped in non-fatal exceptions that
 * keep the original error. Claims also pass through one KeylessSpending, which is given both the
 * way to send and the way to load the status.
 */
import * as v from 'valibot';
import type { Dio, RequestOptions } from '#core/http/dio.ts';
import { DioException } from '#core/http/dio-exception.ts';
import type { Outcome } from '#core/http/outcome.ts';
import { freshAnswer, sentOnce } from '#core/http/request-extras.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import { KeylessSpending } from '#game/core/spending/keyless-spending.ts';
import { type FtubBonusEntity, ftubBonusSchema } from '../domain/ftub-bonus.ts';

class FtubStateLoadNonFatalException extends NonFatalException {}
class FtubClaimNotAvailableNonFatalException extends NonFatalException {}
class FtubRewardNotFoundNonFatalException extends NonFatalException {}
class FtubClaimNonFatalException extends NonFatalException {}
class FtubSeenNonFatalException extends NonFatalException {}

const claimFailures: Partial<Record<number, typeof FtubClaimNonFatalException>> = {
  400: FtubRewardNotFoundNonFatalException,
  409: FtubClaimNotAvailableNonFatalException,
};

type Status = FtubBonusEntity['status'];

export interface FtubClaim {
  figures: Status;
  load(): Promise<Status>;
  /** Asked for only when the claim is really made. */
  idToSend(): string;
}

/**
 * A missing or null success counts as false, so an empty object means "not noted".
 */
const seenResponse = v.object({ success: v.nullish(v.boolean(), false) });

export class FtubRepository {
  readonly #claims = new KeylessSpending<Status>();

  constructor(
    private readonly dio: Dio,
    private readonly baseUrl: string,
  ) {}

  async getBonus(lang: string): Promise<FtubBonusEntity> {
    try {
      return v.parse(
        ftubBonusSchema,
        await this.#request('state', { query: { lang }, extra: freshAnswer }),
      );
    } catch (original) {
      // Errors that are not of HTTP, such as a failed parse, go on unwrapped.
      if (!(original instanceof DioException)) throw original;
      throw new FtubStateLoadNonFatalException({ original });
    }
  }

  /**
   * Resolves with an Outcome whose kind is kept even when its error is replaced by a more telling
   * one.
   */
  async claim({ idToSend, ...figures }: FtubClaim): Promise<Outcome<unknown>> {
    // idToSend runs inside send, so an attempt that ends without sending never asks for the id.
    const send = () =>
      this.#request('claim', {
        method: 'POST',
        data: { gameObjectId: idToSend() },
        responseType: 'text',
        extra: sentOnce,
      });
    const outcome = await this.#claims.attempt({ ...figures, send });
    if (outcome.kind === 'done' || !(outcome.error instanceof DioException)) return outcome;
    const { error: original } = outcome;
    // Without a response the status becomes 0, which is not in the table, so the general exception
    // is used; 409 gives FtubClaimNotAvailableNonFatalException.
    const Failure = claimFailures[original.response?.status ?? 0] ?? FtubClaimNonFatalException;
    return { ...outcome, error: new Failure({ original }) };
  }

  async markSeen(): Promise<boolean> {
    try {
      return v.parse(seenResponse, await this.#request('seen', { method: 'POST' })).success;
    } catch (original) {
      // Unlike getBonus, a malformed answer is wrapped here too.
      throw new FtubSeenNonFatalException({ original });
    }
  }

  async #request(name: string, options: RequestOptions): Promise<unknown> {
    const path = `api/v1/ftub/${name}`;
    return (await this.dio.request({ baseUrl: this.baseUrl, path, ...options })).data;
  }
}
