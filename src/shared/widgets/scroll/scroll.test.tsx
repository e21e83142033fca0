/*
 * Checks the scroll widgets at three levels: the thumb's arithmetic with plain numbers, the
 * draggable bar with real pointer input, and the fading edges through the custom properties that
 * the browser computes for them.
 */
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from '#kit/render.tsx';
import { CustomScroll } from './custom-scroll.tsx';
import { ScrollEdgeFade } from './scroll-edge-fade.tsx';
import { scrollThumb } from './scroll-thumb.ts';

// With 1000 of 4000 in view the thumb is 0.25 × 600 = 150 long, kept between 40 and 90% of the
// track. Pulling by 100 shortens it by 100 / 4000 × 1600 = 40, to 110; pulling by 400 would take
// 160, but at most 65% goes, which leaves 52.5.
test.each([
  // extent, position, track, start, length
  ['at the start', 3000, 0, 1600, 0, 150],
  ['at the end', 3000, 3000, 1600, 1450, 150],
  ['of an endless list', 1e6, 0, 1600, 0, 40],
  ['on a short track', 3000, 0, 100, 0, 90],
  ['pulled a little', 3000, -100, 1600, 0, 110],
  ['pulled far', 3000, 3400, 1600, 1547.5, 52.5],
])('the thumb %s', (_, extent, position, track, start, length) => {
  const thumb = scrollThumb({ viewport: 1000, extent, position }, track);
  expect(thumb.start).toBeCloseTo(start);
  expect(thumb.length).toBeCloseTo(length);
});

test('a finger that moves on the bar takes the thumb and the list along', async () => {
  await render(
    <div style={{ width: 1000 }}>
      <CustomScroll thumb="red" track="blue">
        <div title="content" style={{ width: 3000, height: 100 }} />
      </CustomScroll>
    </div>,
  );
  const content = page.getByTitle('content').element();
  const bar = content.parentElement?.parentElement?.nextElementSibling;
  if (!bar) throw new Error('No bar');
  const { width } = content.getBoundingClientRect();
  // 0 at the start, and minus one third for each 1000 pixels scrolled.
  const scrolled = () => content.getBoundingClientRect().left / width;
  const drag = (from: number, to: number) => {
    // Positions are shares of the bar, which is a third as wide as the content.
    const [sourcePosition, targetPosition] = [from, to].map((x) => ({ x: (x * width) / 3, y: 2 }));
    return userEvent.dragAndDrop(bar, bar, { sourcePosition, targetPosition });
  };
  // Presses the middle of the bar without dragging, which must not scroll.
  await page.elementLocator(bar).click();
  expect(scrolled()).toBeCloseTo(0);

  // The thumb is 200 long and has 800 to travel. Grabbed off the thumb, it is held by its middle:
  // (500 − 100) / 800 is half of the extent of 2000, so the list moves by 1000.
  await drag(0.9, 0.5);
  await expect.poll(scrolled).toBeCloseTo(-1 / 3);
  const thumbStart = () => Number.parseFloat(getComputedStyle(bar).getPropertyValue('--start'));
  // A precision of -1 allows a difference of less than 5 pixels.
  await expect.poll(thumbStart).toBeCloseTo(400, -1);

  // The thumb stays where the finger has taken it, beside its middle.
  await drag(0.55, 0.75);
  // Grabbed 150 from its start, the thumb goes to 750 − 150 = 600, which is 0.75 of the way, or
  // 1500 pixels.
  await expect.poll(scrolled).toBeCloseTo(-1 / 2);
});

test('an edge fades as far as the content goes on beyond it', async () => {
  await render(
    <ScrollEdgeFade className="list" startFade={20} endFade={40}>
      <div title="content" />
    </ScrollEdgeFade>,
  );
  const content = page.getByTitle('content').element() as HTMLElement;
  const list = content.parentElement;
  if (!list) throw new Error('No list');
  list.style.height = '500px';
  const fades = async (height: number, top: number) => {
    content.style.height = `${height}px`;
    list.scrollTop = top;
    // The second wait lets a whole frame be rendered with the new height and position before the
    // fades are read.
    await new Promise(requestAnimationFrame);
    await new Promise(requestAnimationFrame);
    const style = getComputedStyle(list);
    return ['start', 'end'].map((edge) =>
      Math.round(Number.parseFloat(style.getPropertyValue(`--edge-fade-${edge}`))),
    );
  };
  // Content shorter than the list has nothing beyond either edge.
  expect(await fades(400, 0)).toEqual([0, 0]);
  expect(await fades(1000, 0)).toEqual([0, 40]);
  expect(await fades(1000, 250)).toEqual([20, 40]);
  // 500 is the furthest that 1000 can scroll in a list of 500, so only the start still fades.
  expect(await fades(1000, 500)).toEqual([20, 0]);
});
