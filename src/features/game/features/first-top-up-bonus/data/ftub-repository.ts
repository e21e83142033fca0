import * as v from 'valibot';
import type { Dio, RequestOptions } from '#core/http/dio.ts';
import { DioException } from '#core/http/dio-exception.ts';
import { freshAnswer, sentOnce } from '#core/http/request-extras.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import { type FtubBonusEntity, ftubBonusSchema } from '../domain/ftub-bonus.ts';

class FtubStateLoadNonFatalException extends NonFatalException {}
class FtubClaimNotAvailableNonFatalException extends NonFatalException {}
class FtubRewardNotFoundNonFatalException extends NonFatalException {}
class FtubClaimNonFatalException extends NonFatalException {}
class FtubSeenNonFatalException extends NonFatalException {}

const seenResponse = v.object({ success: v.nullish(v.boolean(), false) });

export class FtubRepository {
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
      if (!(original instanceof DioException)) throw original;
      throw new FtubStateLoadNonFatalException({ original });
    }
  }

  async claim(gameObjectId: string): Promise<void> {
    try {
      await this.#request('claim', {
        method: 'POST',
        data: { gameObjectId },
        responseType: 'text',
        extra: sentOnce,
      });
    } catch (original) {
      if (!(original instanceof DioException)) throw original;
      const status = original.response?.status;
      if (status === 409) throw new FtubClaimNotAvailableNonFatalException({ original });
      if (status === 400) throw new FtubRewardNotFoundNonFatalException({ original });
      throw new FtubClaimNonFatalException({ original });
    }
  }

  async markSeen(): Promise<boolean> {
    try {
      return v.parse(seenResponse, await this.#request('seen', { method: 'POST' })).success;
    } catch (original) {
      throw new FtubSeenNonFatalException({ original });
    }
  }

  async #request(name: string, options: RequestOptions): Promise<unknown> {
    const path = `api/v1/ftub/${name}`;
    return (await this.dio.request({ baseUrl: this.baseUrl, path, ...options })).data;
  }
}
