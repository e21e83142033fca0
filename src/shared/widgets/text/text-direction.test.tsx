/*
 * Checks that names, prices and counts keep their reading order on an Arabic page. Each row gives
 * a text and two of its characters, the first of which must stand further left, in a paragraph, a
 * block, an outlined text and a button alike.
 */
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { loadAppLocalizations } from '#i18n/app-localizations.ts';
import { render } from '#kit/render.tsx';
import { AppButton } from '../buttons/app-button.tsx';
import { AppTextWithBorder } from './app-text-with-border.tsx';

const ar = await loadAppLocalizations({ language: 'ar' });

test.each([
  ['120 / 300', '1', '3'],
  ['1 234 R$', 'R', '$'],
  ['[VIP]Ana', 'V', 'A'],
  [ar.shopConfirmNickname('[VIP]Ana'), '[', 'A'],
  [ar.shopConfirmVip('1 234 R$'), '1', '$'],
  [ar.eventQueueEntry('سباق', 3, 8), '3', '8'],
  [ar.eventQueueEntry('سباق', 3, 8), '8', 'س'],
])('in Arabic, %s has %s to the left of %s', async (text, left, right) => {
  await render(
    <>
      <p>{text}</p>
      <div>{text}</div>
      <AppTextWithBorder maxLines={1}>{text}</AppTextWithBorder>
      <AppButton>{text}</AppButton>
    </>,
  );
  document.documentElement.lang = 'ar';
  const shown = page.getByText(text).elements();
  // Without the count, a copy that was not found would go unchecked.
  expect(shown).toHaveLength(4);
  for (const element of shown) {
    const placeOf = (letter: string) => {
      // Measures a single character, at its first occurrence. The element's first child must be a
      // text node that holds the whole text, or the offsets would not match.
      const range = document.createRange();
      range.setStart(element.firstChild as Text, text.indexOf(letter));
      range.setEnd(element.firstChild as Text, text.indexOf(letter) + 1);
      return range.getBoundingClientRect().left;
    };
    expect(placeOf(left), element.outerHTML).toBeLessThan(placeOf(right));
  }
});
