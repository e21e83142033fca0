/*
 * Checks in a browser what `AppDialogTable` saves on drawing and how it colours its cells.
 * `Picker` holds the selection and makes a new callback at each render, which is what the rows
 * must cope with. The colour test draws the table in a real dialog instead, for the ground and
 * text colours that come with it.
 */
import { useState } from 'react';
import { expect, test } from 'vitest';
import { page, userEvent } from 'vitest/browser';
import { ColorUtil } from '#core/color/color-util.ts';
import { render } from '#kit/render.tsx';
import { AppDialogScaffold } from './app-dialog-scaffold.tsx';
import { AppDialogTable } from './app-dialog-table.tsx';

const rows = Array.from({ length: 300 }, (_, index) => `row ${index}`);
const taps: string[] = [];

function Picker() {
  const [selected, select] = useState(-1);
  return (
    <div style={{ display: 'flex', height: 600 }}>
      <AppDialogTable
        rows={rows}
        columns={[{ text: (row) => row }]}
        highlightedRow={selected}
        onRowTap={(index) => {
          taps.push(`${index} after ${selected}`);
          select(index);
        }}
      />
    </div>
  );
}

/**
 * `exact` matters: `row 1` would otherwise match `row 10` as well.
 */
const row = (index: number) => page.getByRole('button', { name: `row ${index}`, exact: true });

test('a row that was not drawn anew still calls the callback of today', async () => {
  await render(<Picker />);
  // With no row highlighted, the focus comes to the first one.
  await userEvent.keyboard('{Tab}{ArrowDown}{Enter}');
  await expect.element(row(1)).toHaveAttribute('aria-pressed', 'true');
  // Choosing row 1 changes nothing that row 2 shows, so row 2 is not drawn again. A callback kept
  // from its first drawing would log `2 after -1`.
  await userEvent.keyboard('{ArrowDown}{Enter}');
  await expect.element(row(2)).toHaveAttribute('aria-pressed', 'true');
  expect(taps).toEqual(['1 after -1', '2 after 1']);
});

test('the rows further down are drawn when they come into view', async () => {
  await render(<Picker />);
  expect(page.getByRole('button').elements().length).toBeLessThan(100);
  // Three steps up from a row: its batch, the box of all rows, the scroll area.
  const area = row(0).element().parentElement?.parentElement?.parentElement;
  area?.scrollTo(0, area.scrollHeight);
  await expect.element(row(299)).toBeInTheDocument();
});

const colorOf = (element: Element) => getComputedStyle(element).color;

test('white can be read on the light rows, and another colour stands out', async () => {
  const text = () => '{FFFFFF}white';
  const columns = [
    { text },
    { text, color: () => ColorUtil.fromRGBA(0xffffffff) },
    { text: () => '{FF0000}red' },
  ];
  await render(
    <AppDialogScaffold title="Players">
      <AppDialogTable rows={[1, 2]} columns={columns} highlightedRow={1} onRowTap={() => {}} />
    </AppDialogScaffold>,
  );
  // Two rows with two white cells each make four, one highlighted and one plain row for either way
  // of colouring.
  const letters = page.getByText('white', { exact: true }).elements();
  expect(letters).toHaveLength(4);
  const colors = letters.map(colorOf);
  expect(colors).not.toContain('rgb(255, 255, 255)');
  // The first `red` is in the row that is not highlighted; the highlighted one drops the tag and
  // its colour.
  expect(colors).not.toContain(colorOf(page.getByText('red').first().element()));
});
