/*
 * Renders the tutorial popup with two photos and two titled lists of points, one for the ambulance
 * and one for the hospital. It holds no state: both the dialog's close control and the action
 * button call the cubit, which passes the closing on to `DeathInteractor`. The popup's visibility
 * is decided outside this component.
 */
import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { useBackGesture } from '#core/routing/router-hooks.ts';
import { AppDialogNotice } from '#shared/widgets/app-dialog/app-dialog-notice.tsx';
import { AppDialogScrollArea } from '#shared/widgets/app-dialog/app-dialog-scroll-area.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';
import { StyledPattern } from '#shared/widgets/text/styled-pattern.ts';
import { StyledText } from '#shared/widgets/text/styled-text.tsx';
import styles from './death-info-popup-page.module.css';
import { DeathScreenCubit } from './death-screen-cubit.ts';

/**
 * Built once at module level, since the styles do not depend on props. Each text point is run
 * through both patterns, one for times and one for fees.
 */
const patterns = [StyledPattern.stars(styles.time), StyledPattern.tildes(styles.fee)];

/** Explains the two ways out of being wounded. */
export default function DeathInfoPopupPage() {
  const texts = useLocalizations();
  const cubit = useBloc(DeathScreenCubit);
  const close = () => cubit.onTutorialClosed();
  // The handler is empty on purpose of the flow: a back gesture does not count as closing the
  // tutorial, so no `onTutorialClosed` goes out for it.
  useBackGesture(() => {});
  return (
    <AppDialogNotice
      title={texts.deathInfoPopupTitle}
      height={936}
      className={styles.card}
      onClose={close}
      actions={
        <DialogActionButton onPressed={close}>{texts.deathInfoPopupAction}</DialogActionButton>
      }
    >
      <div className={styles.photos}>
        <PhotoCard src="assets/images/death_screen/death_info_ambulance.webp" />
        <PhotoCard src="assets/images/death_screen/death_info_hospital.webp" />
      </div>
      <AppDialogScrollArea>
        <div className={styles.text}>
          <p>{texts.deathInfoPopupIntro}</p>
          <Way
            title={texts.deathInfoPopupAmbulanceTitle}
            points={[texts.deathInfoPopupAmbulanceSignal, texts.deathInfoPopupAmbulanceTimeout]}
          />
          <Way
            title={texts.deathInfoPopupHospitalTitle}
            points={[texts.deathInfoPopupHospitalSurrender, texts.deathInfoPopupHospitalTransfer]}
          />
        </div>
      </AppDialogScrollArea>
    </AppDialogNotice>
  );
}

/**
 * Renders one way out as a heading with its points. The point's text is also its React key, so two
 * equal points in one list would clash.
 */
function Way({ title, points }: { title: string; points: readonly string[] }) {
  return (
    <>
      <h3>{title}</h3>
      <ul>
        {points.map((point) => (
          <li key={point}>
            <StyledText patterns={patterns}>{point}</StyledText>
          </li>
        ))}
      </ul>
    </>
  );
}

/**
 * Frames a photo with two slightly skewed shapes. SVG paints in document order, so the plate
 * background covers the card back except at the edges where their outlines differ. The drawing is
 * decoration and hidden from screen readers.
 */
function PhotoCard({ src }: { src: string }) {
  return (
    <div className={styles.photo}>
      <svg viewBox="0 0 720 400.5" aria-hidden="true">
        <path fill="var(--color-tutorial-card-back)" d="M-9.5 9.5h733L700.4 415l-702.7-5.5z" />
        <path fill="var(--color-plate-background)" d="M-5 2.9L718 0l-4.8 405L3 402.1z" />
      </svg>
      <AppImage src={src} />
    </div>
  );
}
