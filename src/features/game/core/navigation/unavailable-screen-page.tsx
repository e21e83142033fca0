/*
 * Shows a notice in place of a screen, under a top bar whose close handler is the `pop` of the
 * route. One component serves routes of different kinds, so it asks the current route how it
 * should look instead of taking that as a prop.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { usePage } from '#core/routing/router-hooks.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { GameScreenBackground } from '#shared/widgets/backgrounds/game-screen-background.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import { OverlayHeaderSlot } from '#shared/widgets/overlay-scaffold/overlay-header-slot.tsx';
import { OverlayTopBar } from '#shared/widgets/overlay-scaffold/overlay-top-bar.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import styles from './unavailable-screen-page.module.css';

/** Stands for a screen that doesn't exist yet, and lets the player out. */
export default function UnavailableScreenPage({ pop }: { pop: Pop }) {
  const { hardTutorialActionUnavailable } = useLocalizations();
  // With `opaque` false, as in the row of `map`, the page draws no background of its own and adds
  // the `overGame` style. An opaque route gets the background, since nothing beneath it is meant
  // to be seen.
  const { opaque } = usePage().route;
  return (
    <AppResponsiveWrapper>
      {opaque && <GameScreenBackground />}
      <main className={classNames(styles.page, !opaque && styles.overGame)}>
        <OverlayHeaderSlot>
          <OverlayTopBar onClose={pop} />
        </OverlayHeaderSlot>
        <div className={styles.notice}>
          <AppImage src="assets/images/hud/unavailable.webp" width={480} height={400} />
          <AppTextWithBorder borderWidth={10} borderColor="var(--color-plate-background)">
            {hardTutorialActionUnavailable}
          </AppTextWithBorder>
        </div>
      </main>
    </AppResponsiveWrapper>
  );
}
