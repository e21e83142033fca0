/*
 * Shows an error dialog whose one button leaves the app through systemUi.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { useBackGesture } from '#core/routing/router-hooks.ts';
import { systemUi } from '#platform/device/system-ui.ts';
import { AppDialogMessage } from '#shared/widgets/app-dialog/app-dialog-message.tsx';

/** A game file was changed: the only way on is out. */
export default function FileIntegrityErrorModalPage() {
  const texts = useLocalizations();
  // The handler is empty on purpose of the dialog: a back gesture has nothing to call here, so it
  // does not pop the page.
  useBackGesture(() => {});
  return (
    <AppDialogMessage
      title={texts.gameIntegrityError}
      message={texts.gameIntegrityErrorDescription}
      primaryText={texts.closeApp}
      onPrimary={() => void systemUi.exit()}
    />
  );
}
