/*
 * Shows a list of items and keeps a removed one on the page until its leaving animation ends. It
 * holds its own entries beside the items it is given, and updates them when a render finds a
 * difference. Items are compared by identity, so equal but newly built objects would count as
 * removed and added.
 */
import { type ReactNode, useState } from 'react';
import styles from './animated-statuses-container.module.css';

interface Entry<T> {
  readonly key: number;
  readonly item: T;
  readonly phase: 'present' | 'entering' | 'leaving';
}

/** A column of badges that come and go softly. A new one enters at the bottom, whatever its place. */
export function AnimatedStatusesContainer<T>(props: {
  items: readonly T[];
  className?: string;
  children(item: T): ReactNode;
}) {
  const { items } = props;
  const [entries, setEntries] = useState(() =>
    items.map((item, key): Entry<T> => ({ key, item, phase: 'present' })),
  );

  const staying = entries.filter(({ phase }) => phase !== 'leaving');
  const removed = staying.filter(({ item }) => !items.includes(item));
  // An item that returns while its old entry is leaving gets a new entry beside it.
  const added = items.filter((item) => !staying.some((entry) => entry.item === item));
  // React allows setting state during a render here because the next pass finds no difference and
  // stops.
  if (removed.length > 0 || added.length > 0) {
    // New entries go last, so the last key is the highest: after 0, 1 and 2 comes 3.
    const nextKey = (entries.at(-1)?.key ?? 0) + 1;
    setEntries([
      ...entries.map((it): Entry<T> => (removed.includes(it) ? { ...it, phase: 'leaving' } : it)),
      ...added.map((item, index): Entry<T> => ({ key: nextKey + index, item, phase: 'entering' })),
    ]);
  }

  return (
    <div className={props.className}>
      {entries.map(({ key, item, phase }) => (
        <div
          key={key}
          className={styles.entry}
          data-phase={phase}
          onAnimationEnd={({ target, currentTarget }) => {
            // Animations inside the badge bubble up to here and must not remove it. The style
            // sheet has to animate a leaving entry, or its end never comes and the entry stays.
            if (phase !== 'leaving' || target !== currentTarget) return;
            setEntries((all) => all.filter((entry) => entry.key !== key));
          }}
        >
          <div className={styles.clip}>
            <div className={styles.badge}>{props.children(item)}</div>
          </div>
        </div>
      ))}
    </div>
  );
}
