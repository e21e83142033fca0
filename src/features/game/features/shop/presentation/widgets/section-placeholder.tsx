import type { RequestState } from '#core/bloc/request-state.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppErrorWidget } from '#shared/widgets/app-dialog/app-error-widget.tsx';
import { CircularProgress } from '#shared/widgets/loading/circular-progress.tsx';
import styles from '../pages/shop-pages.module.css';

interface Props {
  status: RequestState;
  /** Said in place of the usual words of a failure. */
  message?: string;
  onRetry: () => void;
}

/** What a section shows while it has nothing of its own. */
export function SectionPlaceholder({ status, message, onRetry }: Props) {
  const { tryLater } = useLocalizations();
  return (
    <div className={styles.centre}>
      {status === 'error' ? (
        <AppErrorWidget
          message={message}
          details={message ? undefined : tryLater}
          onRetry={onRetry}
        />
      ) : (
        <CircularProgress size={80} strokeWidth={12} />
      )}
    </div>
  );
}
