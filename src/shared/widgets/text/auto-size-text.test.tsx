import { useState } from 'react';
import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { render } from '../../../kit/render.tsx';
import { canvasRect } from '../canvas-rect.ts';
import { AutoSizeGroup, AutoSizeText } from './auto-size-text.tsx';

function Labels() {
  const [width, setWidth] = useState(300);
  return (
    <AutoSizeGroup>
      <button type="button" onClick={() => setWidth(2000)}>
        widen
      </button>
      <div style={{ width }}>
        <AutoSizeText>
          <span>A label too long for its place</span>
        </AutoSizeText>
      </div>
      <AutoSizeText>
        <span>short</span>
      </AutoSizeText>
    </AutoSizeGroup>
  );
}

test('texts of a group shrink together, and grow again with their place', async () => {
  await render(<Labels />);
  const sizeOf = (text: string) => canvasRect(page.getByText(text).element());
  const narrow = sizeOf('short').height;
  expect(sizeOf('too long').width).toBeLessThanOrEqual(300);
  await page.getByRole('button').click();
  await expect.poll(() => sizeOf('short').height).toBeGreaterThan(narrow * 1.2);
});
