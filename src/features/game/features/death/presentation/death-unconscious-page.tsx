/*
 * Fills the screen with a background, a pulse drawing and the reason why the character fell
 * unconscious. It only reads the phase from the shared cubit and offers no action, so leaving it
 * depends wholly on the phase.
 */
import { useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { useBackGesture } from '#core/routing/router-hooks.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { FullScreenAssetBackground } from '#shared/widgets/backgrounds/full-screen-asset-background.tsx';
import { OverlaySafeArea } from '#shared/widgets/overlay-scaffold/overlay-safe-area.tsx';
import { DeathScreenCubit } from './death-screen-cubit.ts';
import styles from './death-unconscious-page.module.css';

export default function DeathUnconsciousPage() {
  const texts = useLocalizations();
  const phase = useBlocState(DeathScreenCubit, (state) => state.phase);
  // The empty handler gives the back gesture no effect here, in line with a page that the player
  // cannot close.
  useBackGesture(() => {});
  // Also narrows the type, so that `reason` can be read below. `ambulanceMissed` has its own text
  // and the other reason gets the critical one, which is also where unknown codes end up.
  if (phase?.kind !== 'unconscious') return null;
  return (
    <AppResponsiveWrapper>
      <FullScreenAssetBackground asset="assets/images/death_screen/death_unconscious_bg.webp" />
      <OverlaySafeArea className={styles.page}>
        <AppImage src="assets/svg/death_pulse_line.svg" className={styles.line} />
        <AppImage src="assets/svg/death_pulse_icon.svg" className={styles.pulse} />
        <h1>{texts.deathUnconsciousTitle}</h1>
        <p>
          {phase.reason === 'ambulanceMissed'
            ? texts.deathUnconsciousAmbulanceMissed
            : texts.deathUnconsciousCritical}
        </p>
      </OverlaySafeArea>
    </AppResponsiveWrapper>
  );
}
