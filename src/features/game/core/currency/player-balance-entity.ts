/*
 * Checks the back end's answer about balances and derives the balance type from that same schema,
 * so the two can't drift apart. Icons are reduced from objects to plain URLs by currency code.
 */
import * as v from 'valibot';
import { isJsonObject } from '#core/json/json-object.ts';
import { integer } from '#core/json/schemas.ts';

const codes = ['vc', 'vg', 'dust'] as const;

/** The balances that the back end's storage keeps: premium coins, gems and dust. */
export type BalanceCurrencyCode = (typeof codes)[number];

export const BalanceCurrencyCode = {
  fromValue: (value: string | null | undefined) => codes.find((code) => code === value),
};

const icon = v.object({ url: v.string() });

const icons = v.pipe(
  v.nullish(v.custom<Record<string, unknown>>(isJsonObject), {}),
  v.transform((all) => {
    const urls: Partial<Record<BalanceCurrencyCode, string>> = {};
    for (const code of codes) {
      const entry = all[code];
      // An entry of another shape is left out instead of failing the whole answer: `{ vg: { url:
      // 'a' }, dust: null }` gives `{ vg: 'a' }`.
      if (v.is(icon, entry)) urls[code] = entry.url;
    }
    return urls;
  }),
);

export const playerBalanceSchema = v.object({
  vg: integer,
  vc: integer,
  dust: integer,
  /** Gems for one premium coin. */
  vgPerVc: integer,
  requiredDust: v.nullish(integer, 0),
  icons,
});

export type PlayerBalanceEntity = v.InferOutput<typeof playerBalanceSchema>;
