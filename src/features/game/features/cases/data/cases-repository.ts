import * as v from 'valibot';
import { parseMapInBackground } from '#core/http/background-json-parser.ts';
import type { Dio, RequestOptions } from '#core/http/dio.ts';
import { type Outcome, outcomeOf } from '#core/http/outcome.ts';
import { freshAnswer, sentOnce } from '#core/http/request-extras.ts';
import { integer } from '#core/json/schemas.ts';
import { newBadgeSchema } from '#game/core/catalogue/shop.ts';
import { KeylessSpending } from '#game/core/spending/keyless-spending.ts';
import {
  type CaseOpenResultEntity,
  type CasesCatalogEntity,
  caseOpenResultSchema,
} from '../domain/case-entities.ts';

const countSchema = v.object({ all: v.number(), byType: v.record(v.string(), integer) });

const spending = { method: 'POST', extra: sentOnce } as const;

/** What an opening changes: how many of each case the player has, and the gems. */
export interface CaseFigures {
  counts: Record<string, number>;
  gems: number | undefined;
}

interface Look {
  figures: CaseFigures;
  load: () => Promise<CaseFigures>;
}

interface Opening extends Look {
  count: number;
  /** What the player has agreed to pay, in gems. */
  costVg: number;
  gender: string | null;
}

/** The cases' calls to the back end. */
export class CasesRepository {
  readonly #openings = new KeylessSpending<CaseFigures>();
  #grant: Promise<unknown> = Promise.resolve();

  constructor(
    private readonly dio: Dio,
    private readonly baseUrl: string,
  ) {}

  async loadCases(gender: string | null, lang: string): Promise<CasesCatalogEntity> {
    // Before its end nobody knows whether a special case is still to be granted.
    await this.#grant;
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

  grantSpecialCase(caseId: string, quantity: number): Promise<Outcome<unknown>> {
    const data = { caseId, quantity, meta: null };
    const grant = outcomeOf(this.#request('/special/grant', { ...spending, data }));
    this.#grant = grant;
    return grant;
  }

  /** Whether the player has seen what became of the last opening. */
  isOpeningSettled(look: Look): Promise<boolean> {
    return this.#openings.isSettled(look);
  }

  /** For who knows by other signs that the last opening was not carried out. */
  settleOpening(): void {
    this.#openings.forget();
  }

  openCase(caseId: string, { count, costVg, gender, figures, load }: Opening) {
    const send = async (): Promise<CaseOpenResultEntity> => {
      const answer = await this.#request(`/${encodeURIComponent(caseId)}/open`, {
        ...spending,
        query: { gender },
        data: { count, dustImmediately: false, costVg },
      });
      return v.parse(caseOpenResultSchema, answer);
    };
    return this.#openings.attempt({ figures, load, send });
  }

  async getOpenedCasesCount(): Promise<number> {
    return v.parse(countSchema, await this.#request('/count')).byType.opened ?? 0;
  }

  async #request(tail: string, options?: RequestOptions): Promise<unknown> {
    const path = `api/v1/cases${tail}`;
    return (await this.dio.request({ baseUrl: this.baseUrl, path, ...options })).data;
  }
}
