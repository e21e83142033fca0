import { type ComponentProps, useState } from 'react';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { render } from '#kit/render.tsx';
import { canvasRect } from '../canvas-rect.ts';
import { TutorialAnchorTarget } from './tutorial-anchor-target.tsx';
import { TutorialOverlayLayer } from './tutorial-overlay-layer.tsx';
import { TutorialPlacement } from './tutorial-placement.tsx';
import { TutorialScope } from './tutorial-scope.tsx';
import { TutorialSkipButton } from './tutorial-skip-button.tsx';

/** Presses what a finger would meet there, in canvas pixels. */
function press(x: number, y: number) {
  const scale = window.innerWidth / 2560;
  const met = document.elementFromPoint(x * scale, y * scale);
  if (met instanceof HTMLElement) met.click();
}

const target = new DOMRect(400, 200, 400, 200);
const log: string[] = [];
const onTapTarget = () => log.push('target');
const skip = <TutorialSkipButton onPressed={() => log.push('skip')} />;

test.each<[string, Partial<ComponentProps<typeof TutorialOverlayLayer>>, [number, number], string]>(
  [
    ['the hole is open', { target }, [600, 300], 'screen'],
    ['beside it nothing passes', { target }, [390, 300], 'outside'],
    ['a corner is not in the oval', { target, shape: 'circle' }, [420, 210], 'outside'],
    ['the oval is as wide as its target', { target, shape: 'circle' }, [410, 300], 'screen'],
    ['no size, no hole', { target: new DOMRect(600, 300, 0, 90) }, [600, 300], 'outside'],
    ['the tutorial can take the target', { target, onTapTarget }, [600, 300], 'target'],
    ['a touch zone is open', { touchZone: target }, [600, 300], 'screen'],
    ['beside a touch zone nothing passes', { touchZone: target }, [390, 300], 'outside'],
    ['the way out can be pressed', { children: skip }, [2400, 84], 'skip'],
  ],
)('%s', async (_, props, [x, y], expected) => {
  await render(
    <>
      <button
        type="button"
        style={{ position: 'fixed', inset: 0 }}
        onClick={() => log.push('screen')}
      />
      <TutorialOverlayLayer dim onTapOutside={() => log.push('outside')} {...props} />
    </>,
  );
  log.length = 0;
  press(x, y);
  expect(log).toEqual([expected]);
});

function Counter() {
  const [presses, setPresses] = useState(0);
  return (
    <button type="button" onClick={() => setPresses(presses + 1)}>
      pressed {presses}
    </button>
  );
}

function Tutorial() {
  const [left, setLeft] = useState<number | undefined>(300);
  const [rect, setRect] = useState(new DOMRect());
  return (
    <TutorialScope isActive litTarget="counter" onTargetRect={(_, place) => setRect(place)}>
      {left && (
        <div style={{ position: 'absolute', left, top: 300 }}>
          <TutorialAnchorTarget anchor="counter">
            <Counter />
          </TutorialAnchorTarget>
        </div>
      )}
      <TutorialOverlayLayer dim target={rect}>
        <TutorialPlacement at={{ x: 1000, y: 600 }} alignment="bottomRight">
          <output>{rect.width > 0 ? Math.round(rect.left) : 'gone'}</output>
        </TutorialPlacement>
      </TutorialOverlayLayer>
      <button type="button" onClick={() => setLeft(900)}>
        move
      </button>
      <button type="button" onClick={() => setLeft(undefined)}>
        leave
      </button>
    </TutorialScope>
  );
}

test('the layer follows its target, whose lit copy leaves the touches to it', async () => {
  await render(<Tutorial />);
  const place = page.getByRole('status');
  await expect.element(place).toHaveTextContent('300');
  // Placed anew with the frame in which its text has changed.
  await expect.poll(() => canvasRect(place.element()).right).toBeCloseTo(1000, -1);
  expect(canvasRect(place.element()).bottom).toBeCloseTo(600, -1);
  (page.getByText('move').element() as HTMLElement).click();
  await expect.element(place).toHaveTextContent('900');

  await expect.poll(() => page.getByText('pressed 0').elements().length).toBe(2);
  press(910, 310);
  await expect.element(page.getByRole('button', { name: 'pressed 1' })).toBeVisible();

  (page.getByText('leave').element() as HTMLElement).click();
  await expect.element(place).toHaveTextContent('gone');
});
