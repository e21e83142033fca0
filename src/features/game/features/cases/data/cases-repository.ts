import * as v from 'valibot';
import { parseMapInBackground } from '#core/http/background-json-parser.ts';
import type { Dio, RequestOptions } from '#core/http/dio.ts';
import { freshAnswer, sentOnce } from '#core/http/request-extras.ts';
import { integer } from '#core/json/schemas.ts';
import { newBadgeSchema } from '#game/core/catalogue/shop.ts';
import {
  type CaseOpenResultEntity,
  type CasesCatalogEntity,
  caseOpenResultSchema,
} from '../domain/case-entities.ts';

const countSchema = v.object({ all: v.number(), byType: v.record(v.string(), integer) });

const spending = { method: 'POST', extra: sentOnce } as const;

/** The cases' calls to the back end. */
export class CasesRepository {
  constructor(
    private readonly dio: Dio,
    private readonly baseUrl: string,
  ) {}

  async loadCases(gender: string | null, lang: string): Promise<CasesCatalogEntity> {
    const text = await this.#request('', {
      query: { lang, gender },
      responseType: 'text',
      // It says how many of each the player has.
      extra: freshAnswer,
    });
    return parseMapInBackground(
      v.parse(v.string(), text),
      () => new Worker(new URL('./cases.worker.ts', import.meta.url), { type: 'module' }),
    );
  }

  async getNewBadge(): Promise<boolean> {
    return v.parse(newBadgeSchema, await this.#request('/badges/new')).hasNewBadge;
  }

  async markCasesSeen(caseIds: readonly string[]): Promise<void> {
    await this.#request('/badges/seen', { method: 'POST', data: { caseIds } });
  }

  /** Gives the operation's id. */
  async grantSpecialCase(caseId: string, quantity: number): Promise<string> {
    const data = { caseId, quantity, meta: null };
    const answer = await this.#request('/special/grant', { ...spending, data });
    return v.parse(v.object({ operationId: v.string() }), answer).operationId;
  }

  /** `costVg` is what the player has agreed to pay, in gems. */
  async openCase(
    caseId: string,
    { count, costVg, gender }: { count: number; costVg: number; gender: string | null },
  ): Promise<CaseOpenResultEntity> {
    const answer = await this.#request(`/${encodeURIComponent(caseId)}/open`, {
      ...spending,
      query: { gender },
      data: { count, dustImmediately: false, costVg },
    });
    return v.parse(caseOpenResultSchema, answer);
  }

  async getOpenedCasesCount(): Promise<number> {
    return v.parse(countSchema, await this.#request('/count')).byType.opened ?? 0;
  }

  async #request(tail: string, options?: RequestOptions): Promise<unknown> {
    const path = `api/v1/cases${tail}`;
    return (await this.dio.request({ baseUrl: this.baseUrl, path, ...options })).data;
  }
}
