import { useState } from 'react';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { render } from '#kit/render.tsx';
import { canvasRect } from '../canvas-rect.ts';
import { ActionLabelButton } from './action-label-button.tsx';
import { AppButton } from './app-button.tsx';
import { DialogActionButton } from './dialog-action-button.tsx';
import { PictureActionButton } from './picture-action-button.tsx';
import { useTap } from './use-tap.ts';

test.each([
  ['plain', AppButton],
  ['dialog', DialogActionButton],
  ['picture', PictureActionButton],
])(
  'a %s button that waits for its action ignores presses and keeps the focus',
  async (_, Button) => {
    function Counter() {
      const [presses, setPresses] = useState(0);
      return (
        <Button
          aria-label={`${presses}`}
          isLoading={presses > 0}
          onPressed={() => setPresses(presses + 1)}
        >
          Buy
        </Button>
      );
    }
    await render(<Counter />);
    await userEvent.tab();
    await userEvent.keyboard('{Enter}');
    await expect.element(page.getByRole('progressbar')).toBeVisible();
    await userEvent.keyboard('{Enter}');
    await page.getByRole('button').click({ force: true });
    await expect.element(page.getByRole('button', { name: '1' })).toHaveFocus();
  },
);

test.each([
  ['plain', AppButton],
  ['dialog', DialogActionButton],
  ['picture', PictureActionButton],
  ['notice', ActionLabelButton],
])('the text of a %s button runs as its language does', async (_, Button) => {
  await render(<Button onPressed={() => {}}>انطلق!</Button>);
  document.documentElement.lang = 'ar';
  const text = page.getByText('انطلق!').element().firstChild as Text;
  const leftOf = (index: number) => {
    const letter = document.createRange();
    letter.setStart(text, index);
    letter.setEnd(text, index + 1);
    return letter.getBoundingClientRect().left;
  };
  expect(leftOf(text.length - 1)).toBeLessThan(leftOf(0));
});

test('a dialog button keeps its shape where there is less room', async () => {
  await render(
    <div style={{ width: 272 }}>
      <DialogActionButton width={544} onPressed={() => {}}>
        Buy
      </DialogActionButton>
    </div>,
  );
  expect(canvasRect(page.getByRole('button').element()).height).toBeCloseTo(56, 0);
});

test('a small button takes touches on 44 pixels, but not those on its neighbour', async () => {
  const pressed: string[] = [];
  await render(
    <div style={{ display: 'grid', width: 400, margin: 200 }}>
      {['upper', 'lower'].map((name) => (
        <AppButton key={name} style={{ height: 30 }} onPressed={() => pressed.push(name)}>
          {name}
        </AppButton>
      ))}
    </div>,
  );
  const { x, y, width, height } = page
    .getByRole('button', { name: 'lower' })
    .element()
    .getBoundingClientRect();
  for (const offset of [21, -height, 0]) {
    const at = { clientX: x + width / 2, clientY: y + height / 2 + offset };
    document
      .elementFromPoint(at.clientX, at.clientY)
      ?.dispatchEvent(new MouseEvent('click', { ...at, bubbles: true }));
  }
  expect(pressed).toEqual(['lower', 'upper', 'lower']);
});

type Tap = Parameters<typeof useTap>;
const Area = ({ onTap, getShown }: { onTap: Tap[0]; getShown: Tap[1] }) => (
  <p {...useTap(onTap, getShown)}>Area</p>
);

test('a tap counts though the finger that steered lifts first; a drag does not, nor one from before', async () => {
  const taps: number[] = [];
  let shown = 'first';
  await render(<Area onTap={({ pointerId }) => taps.push(pointerId)} getShown={() => shown} />);
  const touches = [
    ['pointerdown', 1, 0],
    ['pointerdown', 2, 500],
    ['pointerup', 1, 90],
    ['pointerup', 2, 518],
    ['pointerdown', 3, 500],
    ['pointerup', 3, 519],
    ['pointerdown', 4, 500],
    ['pointerup', 4, 500, 'second'],
  ] as const;
  for (const [type, pointerId, clientX, next = shown] of touches) {
    shown = next;
    const event = new PointerEvent(type, { pointerId, clientX, bubbles: true });
    page.getByText('Area').element().dispatchEvent(event);
  }
  expect(taps).toEqual([2]);
});
