import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppUtils } from '#core/number/app-utils.ts';
import { AppDialogMessage } from './app-dialog-message.tsx';

/** Tells what a download needs and what the device has. */
export function InsufficientStorageDialog(props: {
  requiredBytes: number;
  availableBytes: number;
  onRetry: () => void;
}) {
  const texts = useLocalizations();
  return (
    <AppDialogMessage
      dim="overGame"
      title={texts.insufficientStorageTitle}
      message={texts.insufficientStorageDescription(
        AppUtils.formatFileSize(props.requiredBytes),
        AppUtils.formatFileSize(props.availableBytes),
      )}
      primaryText={texts.retryAction}
      onPrimary={props.onRetry}
    />
  );
}
