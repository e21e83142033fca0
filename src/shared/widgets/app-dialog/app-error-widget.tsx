import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppButton } from '../buttons/app-button.tsx';
import styles from './app-error-widget.module.css';

interface AppErrorWidgetProps {
  message?: string;
  details?: string;
  onRetry: () => void;
}

/** In place of what could not be loaded. */
export function AppErrorWidget({ message, details, onRetry }: AppErrorWidgetProps) {
  const { dataLoadError, retry } = useLocalizations();
  return (
    <div className={styles.panel}>
      <p>{message ?? dataLoadError}</p>
      {details && <p className={styles.details}>{details}</p>}
      <AppButton className={styles.retry} onPressed={onRetry}>
        {retry}
      </AppButton>
    </div>
  );
}
