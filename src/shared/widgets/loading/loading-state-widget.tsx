/*
 * Chooses between two views by whether progress is given. Without it a spinner shows the status or
 * asks to wait, and title and sizes go unused; with it the title stands over a panel with a bar.
 * Texts that aren't passed come from the localizations.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppUtils } from '#core/number/app-utils.ts';
import { AppImage } from '../app-image.tsx';
import { AppTextWithBorder } from '../text/app-text-with-border.tsx';
import { AppLoadingIndicator } from './app-loading-indicator.tsx';
import { LoadingBottomPanel } from './loading-bottom-panel.tsx';
import styles from './loading-state-widget.module.css';

interface LoadingStateWidgetProps {
  /** Names the download. */
  title?: string;
  /** What happens now. */
  status?: string;
  /** Whole percents; given while something downloads. */
  progress?: number;
  bytesDownloaded?: number;
  totalSizeBytes?: number;
}

/** The content of a loading screen: the logo over a spinner, or over the state of a download. */
export function LoadingStateWidget({
  title,
  status,
  progress,
  bytesDownloaded = 0,
  totalSizeBytes = 0,
}: LoadingStateWidgetProps) {
  const { downloadCompleted, gameLoading, pleaseWait } = useLocalizations();
  // Both sizes count as 0 unless given, and a status replaces the whole line that would show them.
  const sizes = [bytesDownloaded, totalSizeBytes].map(AppUtils.formatFileSize).join(' - ');
  // A progress of 0 already counts as a download. The bar takes a part of one, so 45 becomes 0.45,
  // while the text keeps the 45.
  return (
    <div className={styles.screen}>
      <AppImage src="assets/svg/main_logo.svg" width={244} height={312} />
      {progress === undefined ? (
        <AppLoadingIndicator>{status ?? pleaseWait}</AppLoadingIndicator>
      ) : (
        <>
          <AppTextWithBorder className={styles.title} borderWidth={8} borderOpacity={0.7}>
            {title ?? gameLoading}
          </AppTextWithBorder>
          <div className={styles.foot}>
            <LoadingBottomPanel progress={progress / 100}>
              {status ?? `${downloadCompleted} ${progress}% (${sizes})`}
            </LoadingBottomPanel>
          </div>
        </>
      )}
    </div>
  );
}
