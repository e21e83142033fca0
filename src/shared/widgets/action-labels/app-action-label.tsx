import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { noteArrival } from '#core/routing/unseen.ts';
import { AppIcon } from '../app-icon.tsx';
import { TapArea } from '../buttons/tap-area.tsx';
import { classNames } from '../class-names.ts';
import styles from './app-action-label.module.css';

const icons = {
  success: { icon: 'assets/svg/notify_success.svg', shade: 'assets/svg/notify_success_bg.svg' },
  error: { icon: 'assets/svg/notify_error.svg', shade: 'assets/svg/notify_error_bg.svg' },
  info: { icon: 'assets/svg/notify_info.svg', shade: 'assets/svg/notify_info_bg.svg' },
  money: { icon: 'assets/svg/notify_reais.svg', shade: 'assets/svg/notify_reais_bg.svg' },
} as const;

interface AppActionLabelProps {
  /** The texts. */
  children: ReactNode;
  /** Gives the colour; one that only asks for something, `action`, has no icon. */
  tone: 'success' | 'error' | 'info' | 'action';
  /** In place of the icon of the tone. */
  icon?: keyof typeof icons;
  /** `ActionLabelButton`s. */
  actions?: ReactNode;
  onTap?: () => void;
  /** In milliseconds, from when the label first appears. */
  lifetime?: number;
  /** Told once when the lifetime is over; whoever shows the label takes it away. */
  onExpired?: () => void;
}

/** A notice over the game, with what can be done about it. */
export function AppActionLabel(props: AppActionLabelProps) {
  const { children, tone, actions, onTap, lifetime, onExpired } = props;
  const icon = props.icon ?? (tone === 'action' ? undefined : tone);
  const expire = useEffectEvent(() => onExpired?.());
  const startLifetime = useEffectEvent(() => setTimeout(expire, lifetime));
  useEffect(() => {
    const timer = startLifetime();
    return () => clearTimeout(timer);
  }, []);
  return (
    <div ref={noteArrival} className={classNames(styles.label, styles[tone])} role="status">
      {icon && (
        <span className={styles.shade}>
          <AppIcon src={icons[icon].shade} size={160} />
        </span>
      )}
      {icon && <AppIcon src={icons[icon].icon} size={64} />}
      <div className={styles.content}>{children}</div>
      {onTap && <TapArea className={styles.cover} onTap={onTap} />}
      {actions}
    </div>
  );
}
