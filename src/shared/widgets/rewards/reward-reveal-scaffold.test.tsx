/*
 * Tries how the rewards screen answers to taps and what it does with more cards than fit. The
 * cards sit in the scrolling grid, which has a click handler of its own, so taps on a card and
 * taps beside the grid take different ways to the same result.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { render } from '#kit/render.tsx';
import { BaseButton } from '../buttons/base-button.tsx';
import { RewardRevealCard } from './reward-reveal-card.tsx';
import { RewardRevealGrid } from './reward-reveal-grid.tsx';
import { RewardRevealScaffold } from './reward-reveal-scaffold.tsx';

/**
 * The number makes each caption unique, as it is also the key.
 */
const cards = (count: number) =>
  Array.from({ length: count }, (_, index) => `Reward ${index + 1}`).map((caption) => (
    <RewardRevealCard key={caption} src="" caption={caption} />
  ));

test('a tap anywhere closes the rewards, also on one of them', async () => {
  const onClose = vi.fn();
  await render(
    <RewardRevealScaffold title="You received" onClose={onClose}>
      <RewardRevealGrid>{cards(1)}</RewardRevealGrid>
    </RewardRevealScaffold>,
  );
  await page.getByText('Reward 1').click();
  await page.getByText('You received').click({ force: true });
  // One call for each tap, and without arguments: the click event must not be passed on.
  expect(onClose.mock.calls).toEqual([[], []]);
});

test('only the action takes the player on, if there is one', async () => {
  const onClose = vi.fn();
  const claim = vi.fn();
  await render(
    <RewardRevealScaffold
      title="You received"
      onClose={onClose}
      action={<BaseButton onPressed={claim}>Claim</BaseButton>}
    >
      <RewardRevealGrid>{cards(1)}</RewardRevealGrid>
    </RewardRevealScaffold>,
  );
  // Lands in the grid, whose handler must have no effect while there is an action.
  await page.getByText('Reward 1').click();
  await page.getByText('Claim').click();
  expect(onClose).not.toHaveBeenCalled();
  expect(claim).toHaveBeenCalledOnce();
});

test('more rewards than fit can be scrolled to, and the first ones stay in reach', async () => {
  await render(
    <RewardRevealScaffold title="You received" onClose={() => {}}>
      <RewardRevealGrid>{cards(40)}</RewardRevealGrid>
    </RewardRevealScaffold>,
  );
  // Without `exact` this would also match `Reward 10` to `Reward 19`.
  const first = page.getByText('Reward 1', { exact: true });
  // Centred content that overflows can push its first cards to where no scrolling reaches.
  await expect.element(first).toBeInViewport();
  // Proves that 40 cards overflow; otherwise scrolling to the last one would show nothing.
  await expect.element(page.getByText('Reward 40')).not.toBeInViewport();
  page.getByText('Reward 40').element().scrollIntoView();
  await expect.element(page.getByText('Reward 40')).toBeInViewport();
});
