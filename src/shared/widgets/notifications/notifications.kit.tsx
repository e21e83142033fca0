/*
 * Shows the badge, the strip, the success ribbon and the snack bar, each in the states that differ
 * in looks. The first three are rendered in place, while the snack bar is called as a function and
 * adds itself to the document's body.
 */
import { useState } from 'react';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppButton } from '../buttons/app-button.tsx';
import { AppSnackBar } from './app-snack-bar.ts';
import { NotificationBadge } from './notification-badge.tsx';
import { NotificationStrip } from './notification-strip.tsx';
import styles from './notifications.kit.module.css';
import { SuccessNotification } from './success-notification.tsx';

export function Badges() {
  return (
    <>
      <NotificationBadge />
      <NotificationBadge top={8} right={8}>
        <div className={styles.tile} />
      </NotificationBadge>
    </>
  );
}

/**
 * The empty text at the end makes the strip fade away. The index wraps round, so four presses go
 * through 1, 2, 3 and back to 0.
 */
export function Strip() {
  const { loadingUsp1, loadingUsp2, errorMessageAlreadyExist } = useLocalizations();
  const texts = [loadingUsp1, loadingUsp2, errorMessageAlreadyExist, ''];
  const [index, setIndex] = useState(0);
  return (
    <>
      <AppButton onPressed={() => setIndex((index + 1) % texts.length)}>next</AppButton>
      <NotificationStrip>{texts[index]}</NotificationStrip>
    </>
  );
}

/**
 * The second one stands in a narrower place, to show how it shrinks with a longer text.
 */
export function Success() {
  const { gameLoading, errorMessageAlreadyExist } = useLocalizations();
  return (
    <>
      <SuccessNotification>{gameLoading}</SuccessNotification>
      <div className={styles.half}>
        <SuccessNotification>{errorMessageAlreadyExist}</SuccessNotification>
      </div>
    </>
  );
}

/**
 * A second press while the bar is up replaces it and starts its time again.
 */
export function SnackBar() {
  const { errorOccurred } = useLocalizations();
  return <AppButton onPressed={() => AppSnackBar.show(errorOccurred)}>show</AppButton>;
}
