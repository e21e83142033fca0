/*
 * Draws the rating tab: a description and the player's pin before the rating starts, and the
 * scrolling leaderboard otherwise. The list draws only a window of rows, whose start is worked out
 * from the scroll position on scrolling and after each render of the list. The same measurement
 * tells whether the player's own row is in view, which helps decide if the pinned copy is shown.
 * Refusals from the cubit appear as short labels.
 */
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { useBlocEvents } from '#core/bloc/bloc-listeners.ts';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { ScrollEdgeFade } from '#shared/widgets/scroll/scroll-edge-fade.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import { HalloweenHubHeader } from '../hub/halloween-hub-header.tsx';
import { useHalloweenLabel } from '../use-halloween-label.ts';
import { HalloweenHubDescription } from '../widgets/page-parts.tsx';
import { placed } from '../widgets/piece.tsx';
import { HalloweenLeaderboardRow, PlayerPin } from './halloween-leaderboard-row.tsx';
import { HalloweenRatingCubit, type HalloweenRatingUiEvent } from './halloween-rating-cubit.ts';
import styles from './rating.module.css';

/**
 * Row positions are computed from the index and not measured, so these must agree with the drawn
 * rows: row 3 starts at 3 * 137 = 411, and 137 - 129 leaves 8 between rows.
 */
const [rowPitch, rowHeight, pinHeight, bottomInset] = [137, 129, 128, 136];

/** Rows are drawn in batches: the one at the top edge, one before it and two after it. */
const batch = 8;

/** With their places and widths. */
const columns = [
  ['halloweenRatingPlaceColumn', 33, 144],
  ['halloweenRatingPlayerColumn', 193, 1043],
  ['halloweenRatingScoreColumn', 1259, 280],
  ['halloweenRatingRewardsColumn', 1555, 181],
] as const;

export function HalloweenRatingPage() {
  const texts = useLocalizations();
  const label = useHalloweenLabel();
  const rating = useBloc(HalloweenRatingCubit);
  const isUpcoming = useBlocState(HalloweenRatingCubit, ({ status }) => status === 'upcoming');
  useBlocEvents<HalloweenRatingUiEvent>(HalloweenRatingCubit, (message) => label(texts[message]));
  useEffect(() => rating.onShown(), [rating]);
  return (
    <>
      <HalloweenHubHeader
        tab="rating"
        title={texts.halloweenRatingTitle}
        accent="cyan"
        timerAccent="purple"
      />
      {isUpcoming ? (
        <>
          <HalloweenHubDescription>
            {texts.halloweenRatingUpcomingDescription}
          </HalloweenHubDescription>
          <PlayerPin />
        </>
      ) : (
        <Leaderboard />
      )}
    </>
  );
}

function Leaderboard() {
  const texts = useLocalizations();
  const { rows, player, status, lockLevel } = useBlocState(HalloweenRatingCubit);
  // -1 when no row has the player's place; then no row is marked as own and the list does not
  // scroll to one.
  const playerIndex = rows.findIndex(({ place }) => place === player?.entry?.place);
  const list = useRef<HTMLDivElement>(null);
  const [isRowInView, setIsRowInView] = useState(false);
  const [firstDrawn, setFirstDrawn] = useState(0);

  function findRow() {
    const { scrollTop = 0, clientHeight = 0 } = list.current ?? {};
    const top = playerIndex * rowPitch - scrollTop;
    // Part of the row must lie below the top edge, and it may start no lower than one pin height
    // from the bottom: in a list 800 high, top must be above -129 and at most 672.
    setIsRowInView(playerIndex >= 0 && top + rowHeight > 0 && top <= clientHeight - pinHeight);
    // At scrollTop 3000 the row at the top edge is 21, in batch 2. Drawing starts one batch
    // earlier, at row 8, and the four batches end with row 39.
    setFirstDrawn(Math.max(Math.floor(scrollTop / rowPitch / batch) - 1, 0) * batch);
  }

  const scrollToPlayer = useEffectEvent(() => {
    if (!list.current || playerIndex < 0) return;
    // Centres the row in the part above the bottom inset: a height of 800 leaves (800 - 136 - 129)
    // / 2 = 267.5 above it. For the first rows the target is negative, and the browser stops at 0.
    const above = (list.current.clientHeight - bottomInset - rowHeight) / 2;
    list.current.scrollTop = playerIndex * rowPitch - above;
  });
  const hasRows = rows.length > 0;
  // Depends on hasRows alone, so board updates to a filled list do not pull the player away from
  // where they have scrolled.
  useLayoutEffect(() => {
    if (hasRows) scrollToPlayer();
  }, [hasRows]);
  // Has no dependency list because any render may change the rows or the player's place. It must
  // stay after the effect above to measure the position that effect has set; setting unchanged
  // values ends the cycle of renders.
  useLayoutEffect(findRow);

  // While the rating runs, the player's row in the list takes the place of its pinned copy.
  const isDocked = isRowInView && status === 'active' && lockLevel === undefined;
  return (
    <>
      <div className={styles.board} />
      {columns.map(([title, x, width]) => (
        <span key={title} className={styles.column} style={placed(x, 294, width)}>
          <AutoSizeText>{texts[title]}</AutoSizeText>
        </span>
      ))}
      <ScrollEdgeFade
        ref={list}
        className={styles.list}
        startFade={24}
        endFade={0}
        onScroll={findRow}
      >
        <div
          style={{
            height: rows.length * rowPitch,
            paddingTop: Math.min(firstDrawn, rows.length) * rowPitch,
          }}
        >
          {rows.slice(firstDrawn, firstDrawn + 4 * batch).map((row, offset) => {
            // Back to the index in the whole list, which playerIndex also counts in.
            const index = firstDrawn + offset;
            return (
              <HalloweenLeaderboardRow key={index} entry={row} isOwn={index === playerIndex} />
            );
          })}
        </div>
      </ScrollEdgeFade>
      {!isDocked && <PlayerPin />}
    </>
  );
}
