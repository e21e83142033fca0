import { CrossFade } from '#shared/widgets/loading/cross-fade.tsx';
import { NotificationStrip } from '#shared/widgets/notifications/notification-strip.tsx';
import { WinNotificationWidget } from '#shared/widgets/rewards/win-notification-widget.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import styles from './casino-notices.module.css';
import { chipPicture } from './casino-pictures.ts';

/** How far above the screen's lower edge a notice stands. */
type Placed = { bottom: number };

/** Says why a tap did nothing. */
export function CasinoStrip({ text, bottom }: Placed & { text: string | undefined }) {
  return (
    <div className={styles.place} style={{ bottom }}>
      <NotificationStrip className={styles.strip}>{text}</NotificationStrip>
    </div>
  );
}

/** Says how a round has ended without a win. */
export function CasinoNotification({ text, bottom }: Placed & { text: string | undefined }) {
  return (
    <div className={styles.place} style={{ bottom }}>
      <CrossFade value={text}>
        {(shown) =>
          shown && (
            <div className={styles.info} role="status">
              <AutoSizeText lines={2}>{shown}</AutoSizeText>
            </div>
          )
        }
      </CrossFade>
    </div>
  );
}

export interface CasinoWin {
  title: string;
  subtitle: string;
  icon?: string;
  hasSmallSubtitle?: boolean;
  /** The big banners: over the table, or on a shower of chips that fills the screen. */
  big?: 'overTable' | 'fullScreen';
}

export function CasinoWinNotice({ win, bottom }: Placed & { win: CasinoWin | undefined }) {
  return (
    <CrossFade value={win} duration={300} className={styles.wins}>
      {(shown) =>
        shown && (
          <div className={styles[shown.big ?? 'regular']} style={{ '--bottom': bottom }}>
            <WinNotificationWidget icon={chipPicture} {...shown} isBig={shown.big !== undefined} />
          </div>
        )
      }
    </CrossFade>
  );
}
