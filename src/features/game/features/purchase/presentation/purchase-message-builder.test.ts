/*
 * Checks the sentence a player reads after a successful purchase, with the application started and
 * the localizations taken from its container. Each row gives a place in the shop, additions to the
 * purchase state and the expected sentence, where square brackets stand for the highlighted runs.
 */
import { expect, test } from 'vitest';
import { getIt } from '#core/di/get-it.ts';
import { LocaleController } from '#core/locale/locale-controller.ts';
import { StyledPattern, styledRuns } from '#shared/widgets/text/styled-pattern.ts';
import { startApp } from '#test/start-app.ts';
import { PurchaseMessageBuilder } from './purchase-message-builder.ts';

/**
 * The apostrophes in the title would cut a highlight short if they counted as marks, and 99.00 has
 * to come out as 99.
 */
const price = { code: 'velno', amount: '99.00' };
const product = { code: 'x', title: "Rock'n'roll", isFree: false, quantity: 500, price };

test.each([
  [
    { category: 'offers' },
    {},
    "You successfully purchased [Rock'n'roll]! Items added to inventory.",
  ],
  [
    { category: 'currencies', subcategory: 'rs', currencyTitle: 'Coins' },
    {},
    'You successfully purchased 500 reals for [99 Coins]!',
  ],
  [
    { category: 'currencies' },
    { purchaseProvider: 'google' },
    'You successfully purchased [500 Velno Coins]! Purchases can be credited with a delay of up to 5 minutes',
  ],
  [
    { category: 'transport' },
    { grantDestination: 'storage' },
    "You successfully purchased Rock'n'roll! Not enough vehicle slots, vehicle placed in Storage",
  ],
  [{}, {}, 'Item purchased successfully'],
] as const)('a success at %o', async (place, outcome, expected) => {
  await startApp();
  const { text, highlight } = PurchaseMessageBuilder.buildSuccessMessage(
    { status: 'success', product, ...outcome },
    place,
    getIt.get(LocaleController).localizations,
  );
  // Without a highlight the text is one plain run, so its apostrophes are printed as they are.
  const runs = highlight ? styledRuns(text, [StyledPattern.quotes(highlight)]) : [{ text }];
  expect(runs.map((run) => (run.className ? `[${run.text}]` : run.text)).join('')).toBe(expected);
});
