import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { render } from '#kit/render.tsx';
import { AppResponsiveWrapper } from './app-responsive-wrapper.tsx';
import { canvasRect } from './canvas-rect.ts';

test('a canvas fills the screen with its own pixels, also inside another one', async () => {
  await render(
    <AppResponsiveWrapper scaleFactor={2}>
      <AppResponsiveWrapper>
        <div title="box" style={{ position: 'absolute', right: 0, width: 640, height: 100 }} />
      </AppResponsiveWrapper>
    </AppResponsiveWrapper>,
  );
  const box = page.getByTitle('box').element();
  expect(box.getBoundingClientRect().width).toBeCloseTo(window.innerWidth / 4, 0);
  expect(canvasRect(box).x).toBeCloseTo(1920, 0);
});
