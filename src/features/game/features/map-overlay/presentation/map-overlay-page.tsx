/*
 * Lays a title and an exit button over the client's map and keeps the client informed of whether
 * the overlay is up. The button and the back gesture share one way out, through the service, whose
 * stream then closes the screen.
 */
import { useEffect } from 'react';
import { getIt } from '#core/di/get-it.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { useBackGesture, useIsLeaving } from '#core/routing/router-hooks.ts';
import { MultiTouch } from '#game/core/touch/multi-touch.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { ExitButton } from '#shared/widgets/buttons/exit-button.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import { MapOverlayService } from '../data/map-overlay-service.ts';
import styles from './map-overlay-page.module.css';

/** The way back from the map, which the client draws and pans itself. */
export default function MapOverlayPage() {
  const texts = useLocalizations();
  const service = getIt.get(MapOverlayService);
  const leave = () => service.onReturn();
  useBackGesture(leave);

  // Told before the fade, at whose end the map may be open again.
  const isLeaving = useIsLeaving();
  // Mounting sends true. When isLeaving turns true, the cleanup sends false and the new run stops
  // at its first line, so unmounting after the fade sends nothing more. A page removed without
  // leaving first still sends false through the same cleanup.
  useEffect(() => {
    if (isLeaving) return;
    service.onOverlayChanged(true);
    return () => service.onOverlayChanged(false);
  }, [service, isLeaving]);

  return (
    <>
      <MultiTouch />
      <AppResponsiveWrapper>
        <header className={styles.bar}>
          <ExitButton label={texts.shopPurchaseCloseButton} onPressed={leave} />
          <AppTextWithBorder>{texts.map}</AppTextWithBorder>
        </header>
      </AppResponsiveWrapper>
    </>
  );
}
