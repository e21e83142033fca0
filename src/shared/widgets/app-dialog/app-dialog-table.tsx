import { dequal } from 'dequal';
import { type KeyboardEvent, memo, type RefObject, useLayoutEffect, useRef, useState } from 'react';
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
  onRowTap: (index: number) => void;
}

/** Rows to choose from. However many there are, those further down are drawn when they are near. */
export function AppDialogTable<Row>(props: AppDialogTableProps<Row>) {
  const { rows, columns, highlightedRow, onRowTap } = props;
  const [drawn, setDrawn] = useState(32);
  const onTap = useRef(onRowTap);
  useLayoutEffect(() => {
    onTap.current = onRowTap;
  });

  const shown = rows.slice(0, drawn);
  // The highlighted row may be further down, or none of these rows.
  const entry = highlightedRow !== undefined && highlightedRow in shown ? highlightedRow : 0;
  const widths = columns.map(({ flex = 1 }) => (flex > 0 ? `minmax(96px, ${flex}fr)` : '0'));
  return (
    <div
      className={classNames(styles.table, columns.length === 2 && styles.pairs)}
      style={{ '--columns': widths.join(' ') }}
    >
      {columns.some(({ header }) => header !== undefined) && (
        <div className={styles.header}>
          {columns.map(({ header = '' }, column) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a column is its place
            <AutoSizeText key={column} lines={2} minScale={0.7}>
              {StringTransformUtil.removeColors(header)}
            </AutoSizeText>
          ))}
        </div>
      )}
      <AppDialogScrollArea>
        <div className={styles.rows}>
          {shown.map((row, index) => (
            <TableRow
              // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place
              key={index}
              index={index}
              cells={columns.map(({ text, color }) => ({ text: text(row), color: color?.(row) }))}
              isHighlighted={index === highlightedRow}
              isEntry={index === entry}
              onTap={onTap}
            />
          ))}
          {drawn < rows.length && (
            <RowsToCome count={rows.length - drawn} onNear={() => setDrawn(drawn * 2)} />
          )}
        </div>
      </AppDialogScrollArea>
    </div>
  );
}

interface TableRowProps {
  index: number;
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
  const next = key === 'ArrowDown' ? row.nextElementSibling : row.previousElementSibling;
  if (next instanceof HTMLElement) next.focus();
  event.preventDefault();
}

/** Keeps the room of rows that aren't drawn yet, and tells when it is looked at. */
function RowsToCome({ count, onNear }: { count: number; onNear: () => void }) {
  const watch = (element: HTMLElement | null) => {
    if (!element) return;
    const observer = new IntersectionObserver(([entry]) => {
      if (entry?.isIntersecting) onNear();
    });
    observer.observe(element);
    return () => observer.disconnect();
  };
  return <div ref={watch} style={{ height: count * 120 }} />;
}
