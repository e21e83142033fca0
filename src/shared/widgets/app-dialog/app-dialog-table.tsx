/*
 * Draws a list as buttons in batches of ten, where a batch far from the view is an empty box of
 * the same room. `AppDialogTable` hands `drawRows` to each `RowBatch`, which calls it once an
 * observer reports the batch near the scroll area. The resulting `TableRow`s compare their props
 * by content and skip drawing when nothing differs. Taps therefore go through a ref to the latest
 * callback, and the arrow keys find their way through the buttons in the DOM.
 */
import { dequal } from 'dequal';
import {
  type KeyboardEvent,
  memo,
  type ReactNode,
  type RefObject,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import type { Color } from '#core/color/color.ts';
import { StringTransformUtil } from '#core/text/string-transform-util.ts';
import { classNames } from '../class-names.ts';
import { AutoSizeText } from '../text/auto-size-text.tsx';
import { ReadableText } from '../text/readable-text.tsx';
import { AppDialogColoredText } from './app-dialog-colored-text.tsx';
import { AppDialogScrollArea } from './app-dialog-scroll-area.tsx';
import styles from './app-dialog-table.module.css';

interface Column<Row> {
  header?: string;
  /**
   * Runs again whenever the batch of the row is drawn, so it should be quick and free of side
   * effects. Colour tags are allowed.
   */
  text: (row: Row) => string;
  /** Changed as far as it takes to read the text. */
  color?: (row: Row) => Color | undefined;
  /** Its share of the width; without any it is closed. */
  flex?: number;
}

interface AppDialogTableProps<Row> {
  rows: readonly Row[];
  columns: readonly Column<Row>[];
  highlightedRow?: number;
  /**
   * The index counts in `rows` as passed; a caller that filters its list has to map it back.
   */
  onRowTap: (index: number) => void;
}

const batchSize = 10;

/** Rows to choose from. However many there are, only those near the view are drawn. */
export function AppDialogTable<Row>(props: AppDialogTableProps<Row>) {
  const { rows, columns, highlightedRow, onRowTap } = props;
  const onTap = useRef(onRowTap);
  // Without a dependency list this follows every render. The ref object stays the same, so an
  // inline callback does not make the rows differ.
  useLayoutEffect(() => {
    onTap.current = onRowTap;
  });

  // No highlight, -1 or an index past the end all give row 0, so that Tab always finds a way in.
  const entry = highlightedRow !== undefined && highlightedRow in rows ? highlightedRow : 0;
  // A `flex` of 2 gives `minmax(96px, 2fr)`, and 0 gives a track without width, whose cells are
  // still in the DOM.
  const widths = columns.map(({ flex = 1 }) => (flex > 0 ? `minmax(96px, ${flex}fr)` : '0'));
  // The first index of each batch: 25 rows give 0, 10 and 20, and the last batch ends at 25. No
  // rows give no batches.
  const batches = Array.from(
    { length: Math.ceil(rows.length / batchSize) },
    (_, n) => n * batchSize,
  );
  const drawRows = (start: number, end: number) =>
    rows.slice(start, end).map((row, offset) => {
      // The place in the whole list, not in the slice: offset 3 in the batch from 20 is row 23.
      const index = start + offset;
      return (
        <TableRow
          key={index}
          index={index}
          cells={columns.map(({ text, color }) => ({ text: text(row), color: color?.(row) }))}
          isHighlighted={index === highlightedRow}
          isEntry={index === entry}
          onTap={onTap}
        />
      );
    });
  return (
    <div
      className={classNames(styles.table, columns.length === 2 && styles.pairs)}
      style={{ '--columns': widths.join(' ') }}
    >
      {columns.some(({ header }) => header !== undefined) && (
        <div className={styles.header}>
          {columns.map(({ header = '' }, column) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place
            <div key={column} dir="auto">
              <AutoSizeText lines={2} minScale={0.55}>
                {StringTransformUtil.removeColors(header)}
              </AutoSizeText>
            </div>
          ))}
        </div>
      )}
      <AppDialogScrollArea>
        <div className={styles.rows}>
          {batches.map((start) => (
            <RowBatch
              key={start}
              start={start}
              end={Math.min(start + batchSize, rows.length)}
              entry={entry}
              drawRows={drawRows}
            />
          ))}
        </div>
      </AppDialogScrollArea>
    </div>
  );
}

interface TableRowProps {
  index: number;
  /**
   * A new array at each render, which `dequal` compares by content; the default comparison of
   * `memo` would see a change every time.
   */
  cells: readonly { text: string; color?: Color }[];
  isHighlighted: boolean;
  /** The row that the focus comes to; from there the arrow keys move it. */
  isEntry: boolean;
  onTap: RefObject<(index: number) => void>;
}

/** Drawn anew only when it says something else. */
const TableRow = memo(function TableRow(props: TableRowProps) {
  const { index, cells, isHighlighted, isEntry, onTap } = props;
  const ground = isHighlighted
    ? '--color-dialog-table-row-highlighted'
    : '--color-dialog-table-row';
  return (
    <button
      type="button"
      className={classNames(styles.row, isHighlighted && styles.highlighted)}
      aria-pressed={isHighlighted}
      tabIndex={isEntry ? 0 : -1}
      onClick={() => onTap.current(index)}
      onKeyDown={moveFocus}
    >
      {cells.map(({ text, color }, column) => {
        // A highlighted cell or one with a colour of its own loses its tags; the others show them.
        const plain = StringTransformUtil.removeColors(text);
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place
          <span key={column} className={styles.cell}>
            {color ? (
              <ReadableText className={styles.colored} color={color} background={ground}>
                {plain}
              </ReadableText>
            ) : isHighlighted ? (
              plain
            ) : (
              <AppDialogColoredText>{text}</AppDialogColoredText>
            )}
          </span>
        );
      })}
    </button>
  );
}, dequal);

function moveFocus(event: KeyboardEvent<HTMLElement>) {
  const { key, currentTarget: row } = event;
  if (key !== 'ArrowDown' && key !== 'ArrowUp') return;
  // Holds just the rows drawn at the moment, in DOM order. `styles.table` goes into a selector, so
  // it has to stay a single class name.
  const drawn = [
    ...(row.closest(`.${styles.table}`)?.querySelectorAll<HTMLElement>('button') ?? []),
  ];
  // Past either end there is no element and the focus stays. Otherwise `focus` scrolls the row
  // into view, which brings the next batches near.
  drawn[drawn.indexOf(row) + (key === 'ArrowDown' ? 1 : -1)]?.focus();
  event.preventDefault();
}

interface RowBatchProps {
  start: number;
  end: number;
  /** This row is always drawn, so that the focus can come to it. */
  entry: number;
  drawRows: (start: number, end: number) => ReactNode;
}

/** Far from the view, it only keeps the room of its rows. */
function RowBatch({ start, end, entry, drawRows }: RowBatchProps) {
  const batch = useRef<HTMLDivElement>(null);
  // The first batch is drawn at once, without waiting for the observer.
  const [isNear, setNear] = useState(start === 0);
  useEffect(() => {
    const element = batch.current;
    if (!element) return;
    // The root is the scroll area, two levels up; another wrapper in between would break this. The
    // margin adds one height of the view above and below. Of several queued changes the last is
    // the current one.
    const observer = new IntersectionObserver(
      (changes) => setNear(changes.at(-1)?.isIntersecting === true),
      { root: element.parentElement?.parentElement, rootMargin: '100% 0px' },
    );
    observer.observe(element);
    return () => observer.disconnect();
  }, []);
  return (
    <div ref={batch} className={styles.batch} style={{ '--count': end - start }}>
      {(isNear || (entry >= start && entry < end)) && drawRows(start, end)}
    </div>
  );
}
