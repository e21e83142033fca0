import { type ReactNode, useDeferredValue } from 'react';
import { classNames } from '../class-names.ts';
import { OverlayHeaderSlot } from './overlay-header-slot.tsx';
import { OverlaySafeArea } from './overlay-safe-area.tsx';
import styles from './overlay-scaffold.module.css';

interface OverlayScaffoldProps {
  topBar: ReactNode;
  children: ReactNode;
  tabBar?: ReactNode;
  /** The least that the content keeps from the left and right edges; 0 takes the whole width. */
  contentInset?: number;
}

/** The frame of the full-screen screens of the game. */
export function OverlayScaffold(props: OverlayScaffoldProps) {
  const { topBar, children, tabBar, contentInset = 40 } = props;
  // On a slow phone the content is on the screen a frame ahead of its bars.
  const hasBars = useDeferredValue(true, false);
  return (
    <div className={styles.scaffold}>
      <OverlayHeaderSlot>{hasBars && topBar}</OverlayHeaderSlot>
      <OverlaySafeArea
        minInset={contentInset}
        className={classNames(
          styles.content,
          contentInset === 0 && styles.wide,
          Boolean(tabBar) && styles.aboveTabs,
        )}
      >
        {children}
      </OverlaySafeArea>
      {hasBars && tabBar}
    </div>
  );
}
