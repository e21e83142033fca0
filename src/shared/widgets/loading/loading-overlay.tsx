import { AppLoadingIndicator } from './app-loading-indicator.tsx';
import { LoadingCover } from './loading-cover.tsx';

/** Covers a screen while it loads; says what for and, from 0 to 1, how much is done. */
export function LoadingOverlay(props: { children?: string; progress?: number }) {
  return (
    <LoadingCover>
      <AppLoadingIndicator {...props} />
    </LoadingCover>
  );
}
