/*
 * Shows two HUD notices, one for an active GPS and one for the green zone. They differ just in
 * picture and localized text; InfoPanel draws both, stretching the picture to 376 by 96 whatever
 * its own proportions.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import styles from './info-panels.module.css';

export function GpsActiveWidget() {
  return <InfoPanel src="assets/svg/gps_active.svg" text={useLocalizations().gpsActivated} />;
}

export function GreenAreaWidget() {
  return <InfoPanel src="assets/svg/greenzone.svg" text={useLocalizations().greenZone} />;
}

function InfoPanel({ src, text }: { src: string; text: string }) {
  return (
    <div className={styles.panel}>
      <AppImage src={src} fit="fill" width={376} height={96} />
      <p>{text}</p>
    </div>
  );
}
