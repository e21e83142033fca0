import type { RequestState } from '#core/bloc/request-state.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppErrorWidget } from '#shared/widgets/app-dialog/app-error-widget.tsx';
import { CircularProgress } from '#shared/widgets/loading/circular-progress.tsx';
import styles from '../pages/shop-pages.module.css';

/** What a section shows while it has nothing of its own. */
export function SectionPlaceholder(props: { status: RequestState; onRetry: () => void }) {
  const { tryLater } = useLocalizations();
  return (
    <div className={styles.centre}>
      {props.status === 'error' ? (
        <AppErrorWidget details={tryLater} onRetry={props.onRetry} />
      ) : (
        <CircularProgress size={80} strokeWidth={12} />
      )}
    </div>
  );
}
