/*
 * Lists the tabs that are not hidden in a column, each with its icon, title, time and badge. The
 * panel works out from its height whether the list must scroll, and a layout effect then brings
 * the selected tab into view, gliding if only the selection changed and jumping if the viewport
 * did. One countdown wraps the whole list, and the tabs work out their own remaining time from the
 * clock. A press goes to the hub cubit, whose open tab comes back as the selection.
 */
import { useLayoutEffect, useRef } from 'react';
import { easeOutCubic } from '#core/animation/easing.ts';
import { glide } from '#core/animation/glide.ts';
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { TimeFormatter } from '#core/time/time-formatter.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { CountdownBuilder } from '#shared/widgets/countdown/countdown-builder.tsx';
import { NotificationBadge } from '#shared/widgets/notifications/notification-badge.tsx';
import { ScrollEdgeFade } from '#shared/widgets/scroll/scroll-edge-fade.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import type {
  HalloweenCategory,
  HalloweenCategorySnapshot,
} from '../../domain/halloween-category.ts';
import { HalloweenTimerUrgency } from '../../domain/halloween-timer-urgency.ts';
import { Lettering } from '../widgets/lettering.tsx';
import { placed } from '../widgets/piece.tsx';
import { HalloweenHubCubit, hubTabs } from './halloween-hub-cubit.ts';
import styles from './halloween-side-panel.module.css';
import { endFade, revealOffset, tabExtent } from './reveal-offset.ts';

/**
 * An icon's name in the asset path, then the key of the title. `darkDuel` uses
 * `halloween_nav_duel.svg`, and `halloween_nav_duel_selected.svg` while it is open.
 */
const looks = {
  event: ['pumpkin', 'halloweenTabEvent'],
  rating: ['rating', 'halloweenTabRating'],
  anomalies: ['anomalies', 'halloweenTabAnomalies'],
  witchingHours: ['witch_hat', 'halloweenTabWitchingHours'],
  familyWars: ['family_wars', 'halloweenTabFamilyWars'],
  darkDuel: ['duel', 'halloweenTabDarkDuel'],
  hellRace: ['hell_race', 'halloweenTabHellRace'],
  night: ['night', 'halloweenTabNight'],
  advent: ['gift', 'halloweenTabAdvent'],
} as const;

/** A tab for each activity that is on offer; the open one is kept in view. */
export function HalloweenSidePanel({ height }: { height: number }) {
  const tabs = useBlocState(HalloweenHubCubit, (state) => state.tabs);
  const openTab = useBlocState(HalloweenHubCubit, (state) => state.openTab);
  const shown = hubTabs.filter((tab) => tabs[tab].status !== 'hidden');
  // This is -1 while the open tab is hidden, for which `revealOffset` returns the current offset.
  const selected = shown.indexOf(openTab);
  // Nine tabs need 9 × 176 + 16 = 1600, so at a height of 1000 the list scrolls in a viewport of
  // 962.4. Five tabs need 896, which fits, and the viewport is 906.
  const contentHeight = shown.length * tabExtent + 16;
  const scrolls = height < contentHeight;
  // The lower bound keeps a height below 37.6 from giving a negative viewport.
  const viewport = scrolls ? Math.max(height - 37.6, 0) : contentHeight + 10;

  const list = useRef<HTMLDivElement>(null);
  const laidOutFor = useRef<number>(undefined);
  // Runs before the browser paints, so a jump is not seen as a flash of the old position.
  useLayoutEffect(() => {
    const element = list.current;
    if (!element) return;
    const { scrollTop: from, scrollHeight, clientHeight } = element;
    // `revealOffset` does not know where the list ends, so its result is capped at the farthest
    // possible scroll. With the ninth tab selected, an offset of 0 and a viewport of 962.4, it
    // asks for 1584 - 768.6 = 815.4.
    const to = Math.min(revealOffset(selected, from, viewport), scrollHeight - clientHeight);
    // The ref is undefined on the first run, so the list opens at its place without a glide. It is
    // updated before the early return, so a resize that needs no scrolling is remembered too.
    const isSameHeight = laidOutFor.current === viewport;
    laidOutFor.current = viewport;
    if (to === from) return;
    // What `glide` returns becomes the effect's cleanup, which React calls before the next run and
    // on unmount.
    if (isSameHeight)
      return glide(element, 'scrollTop', to, { duration: 300, easing: easeOutCubic });
    element.scrollTop = to;
  }, [selected, viewport]);

  // The countdown ends with the latest deadline, so it outlasts those of the other tabs. A tab
  // without one counts as 0, and the leading 0 covers an empty list, for which the maximum would
  // be -Infinity.
  const latest = Math.max(0, ...shown.map((tab) => tabs[tab].deadline?.getTime() ?? 0));
  return (
    <nav>
      <div className={styles.panel} style={placed(-15, -11, 494, contentHeight + 38)} />
      <div style={placed(-25, scrolls ? 0 : -2, 507, viewport)}>
        <ScrollEdgeFade
          ref={list}
          className={styles.list}
          data-scrolls={scrolls}
          startFade={0}
          endFade={endFade}
        >
          <CountdownBuilder endsAt={new Date(latest)} tickInterval={60_000}>
            {() =>
              shown.map((tab) => (
                <HalloweenSideTab key={tab} tab={tab} isSelected={tab === openTab} {...tabs[tab]} />
              ))
            }
          </CountdownBuilder>
        </ScrollEdgeFade>
      </div>
    </nav>
  );
}

function HalloweenSideTab(
  props: HalloweenCategorySnapshot & { tab: HalloweenCategory; isSelected: boolean },
) {
  const { tab, isSelected, status, deadline, hasBadge } = props;
  const texts = useLocalizations();
  const hub = useBloc(HalloweenHubCubit);
  const [icon, title] = looks[tab];
  // Read from the clock on each render, so it moves on only when the countdown or a new state
  // renders the tab again. Infinity is not displayed, since without a deadline the only possible
  // timer text is the finished one.
  const remaining = deadline ? deadline.getTime() - Date.now() : Infinity;
  let timer = deadline && TimeFormatter.formatOfferRemaining(remaining);
  // A missing time stays missing here, while a finished tab gets its text even without a deadline.
  if (status === 'upcoming') timer &&= texts.halloweenTabStartsIn(timer);
  if (status === 'finished') timer = texts.halloweenTabFinished;
  return (
    <BaseButton
      className={styles.tab}
      aria-current={isSelected}
      aria-label={texts[title]}
      onPressed={() => hub.selectTab(tab)}
    >
      <AppImage
        src={
          isSelected
            ? `assets/svg/halloween/halloween_nav_${icon}_selected.svg`
            : `assets/svg/halloween/halloween_nav_${icon}.svg`
        }
        fit="contain"
        width={96}
        height={96}
      />
      <span className={styles.texts}>
        <AutoSizeText lines={2} minScale={0.7}>
          <Lettering className={styles.title}>{texts[title]}</Lettering>
        </AutoSizeText>
        {timer && (
          <span className={styles.timer}>
            {status === 'active' && HalloweenTimerUrgency.forRemaining(remaining) === 'high' && (
              <AppImage src="assets/svg/halloween_alert.svg" width={32} height={32} />
            )}
            <AutoSizeText>
              <Lettering>{timer}</Lettering>
            </AutoSizeText>
          </span>
        )}
      </span>
      <span style={placed(424, 16)}>
        <NotificationBadge isVisible={hasBadge} />
      </span>
    </BaseButton>
  );
}
