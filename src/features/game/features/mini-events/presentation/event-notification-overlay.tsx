/*
 * Draws the current banner of a match from the state of EventNotificationsCubit. An entry holds
 * either a number of seconds, drawn as a bare title, or a notification, drawn with its bar, title
 * and optional extras. The tone is passed on twice: as a data attribute on the outer element and
 * as part of the bar's image name.
 */
import { useBlocState } from '#core/bloc/bloc-provider.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import type { EventNotification } from '../domain/event-notifications-interactor.ts';
import styles from './event-notification-overlay.module.css';
import { EventNotificationStars } from './event-notification-stars.tsx';
import { EventNotificationsCubit } from './match-cubits.ts';

/** The large banner of a match, at the top of the screen. */
export function EventNotificationOverlay() {
  const entry = useBlocState(EventNotificationsCubit);
  // With no entry nothing is mounted, not even the status element.
  if (!entry) return null;
  const { content, number } = entry;
  // The entry's number is the React key: when it changes, the old banner is thrown away and a new
  // one mounted, even if the content is equal.
  return (
    <AppResponsiveWrapper>
      <div
        key={number}
        role="status"
        className={styles.banner}
        data-tone={'tone' in content ? content.tone : undefined}
      >
        {'seconds' in content ? (
          <div className={styles.countdown}>
            <Title>{String(content.seconds)}</Title>
          </div>
        ) : (
          <EventNotificationBanner {...content} />
        )}
      </div>
    </AppResponsiveWrapper>
  );
}

/**
 * A missing tone falls back to purple here only; the data attribute outside is then left off. Each
 * tone needs a bar image with its name in the file name, and gold also brings the crown.
 */
function EventNotificationBanner({
  title,
  tone = 'purple',
  icon,
  description,
  celebrate,
}: EventNotification) {
  return (
    <>
      {tone === 'gold' && (
        <AppImage
          className={styles.crown}
          src="assets/images/event_notifications/event_notice_crown.webp"
          fit="fill"
        />
      )}
      <AppImage
        className={styles.bar}
        src={`assets/images/event_notifications/event_notice_bar_${tone}.webp`}
        fit="fill"
      />
      {celebrate && <EventNotificationStars />}
      <div className={styles.titleRow}>
        {icon && (
          <AppImage
            src="assets/images/event_notifications/event_notice_icon_duel.webp"
            width={104}
            height={104}
          />
        )}
        <Title>{title}</Title>
      </div>
      {description && (
        <div className={styles.description}>
          <AppTextWithBorder borderWidth={3} borderColor="var(--outline-of-tone)" maxLines={1}>
            {description}
          </AppTextWithBorder>
        </div>
      )}
    </>
  );
}

/**
 * Takes one string, which is why the countdown turns its seconds into text first.
 */
function Title({ children }: { children: string }) {
  return (
    <AppTextWithBorder
      className={styles.title}
      position="outside"
      borderColor="var(--outline-of-tone)"
      maxLines={1}
    >
      {children}
    </AppTextWithBorder>
  );
}
