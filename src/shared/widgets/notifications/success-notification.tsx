import { AppImage } from '../app-image.tsx';
import styles from './success-notification.module.css';

/** Tells that something the player wanted was done; in a narrow place all of it is smaller. */
export function SuccessNotification({ children }: { children: string }) {
  return (
    <div className={styles.place} role="status">
      <div className={styles.ribbon}>
        <AppImage src="assets/svg/dealer/dealer_notification_success.svg" className={styles.icon} />
        <p className={styles.text}>
          <span>{children}</span>
        </p>
      </div>
    </div>
  );
}
