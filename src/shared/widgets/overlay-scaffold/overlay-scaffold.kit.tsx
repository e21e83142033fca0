/*
 * Puts the parts of a full-screen screen together with sample data, and shows titles and
 * currencies by themselves. In `Shop` one index drives everything: a tab sets it, the tabs compare
 * themselves with it, and the content shows the label at that place.
 */
import { useState } from 'react';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { KitScreen } from '#kit/kit-screen.tsx';
import { GameScreenBackground } from '../backgrounds/game-screen-background.tsx';
import { NotificationBadge } from '../notifications/notification-badge.tsx';
import { OverlayCurrencyItem } from './overlay-currency-item.tsx';
import { OverlayNavBar } from './overlay-nav-bar.tsx';
import { OverlayNavTab } from './overlay-nav-tab.tsx';
import styles from './overlay-scaffold.kit.module.css';
import { OverlayScaffold } from './overlay-scaffold.tsx';
import { OverlayTitle } from './overlay-title.tsx';
import { OverlayTopBar } from './overlay-top-bar.tsx';

/**
 * Does nothing, but has to be passed: without a handler the plus, help and close buttons would not
 * be there.
 */
const press = () => {};

export function Shop() {
  const { store, shopNavMain, shopNavCases, shopNavStorage } = useLocalizations();
  const labels = [shopNavMain, shopNavCases, shopNavStorage];
  const [selected, select] = useState(0);
  // The tabs are taken apart by position so that the middle one can be wrapped in a badge; the
  // names must follow the order of `labels`. Pressing the second sets `selected` to 1, which marks
  // `cases` and shows its label as the content.
  const [main, cases, storage] = labels.map((label, index) => (
    <OverlayNavTab key={label} isSelected={selected === index} onPressed={() => select(index)}>
      {label}
    </OverlayNavTab>
  ));
  return (
    <KitScreen>
      <GameScreenBackground />
      <OverlayScaffold
        topBar={
          <OverlayTopBar
            title={<OverlayTitle onHelp={press}>{store}</OverlayTitle>}
            onClose={press}
          >
            <OverlayCurrencyItem icon="assets/svg/ic_star.svg" amount={1234567} onPlus={press} />
            <OverlayCurrencyItem icon="assets/svg/ic_star.svg" amount={12} onPlus={press} />
          </OverlayTopBar>
        }
        tabBar={
          <OverlayNavBar>
            {main}
            <NotificationBadge top={16} right={16}>
              {cases}
            </NotificationBadge>
            {storage}
          </OverlayNavBar>
        }
      >
        <div className={styles.content}>{labels[selected]}</div>
      </OverlayScaffold>
    </KitScreen>
  );
}

/**
 * An ordinary, a very short and a long name, to see the plate at its narrowest and with text that
 * has to shrink. None has `onHelp`, so no help button appears.
 */
export function Titles() {
  const { errorMessageAlreadyExist, store } = useLocalizations();
  return (
    <>
      <OverlayTitle>{store}</OverlayTitle>
      <OverlayTitle>A</OverlayTitle>
      <OverlayTitle>{errorMessageAlreadyExist}</OverlayTitle>
    </>
  );
}

/**
 * The edge cases of the bar: compact with no `onClose`, which keeps the place of the close button,
 * an item without an icon at amount 0, and one with ten digits. Neither item has a plus.
 */
export function Currencies() {
  return (
    <OverlayTopBar isCompact>
      <OverlayCurrencyItem icon={undefined} amount={0} />
      <OverlayCurrencyItem icon="assets/svg/ic_star.svg" amount={1234567890} />
    </OverlayTopBar>
  );
}
