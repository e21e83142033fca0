/*
 * Shows a failed sign-in in a dialog dimmed as "overGame". Each dialog gets pop from its caller
 * and hands it to the button labelled with confirmAction, so closing stays with the router. The
 * two Google dialogs offer a link as their main action, which moves the confirm button to the
 * secondary place.
 */
import { getIt } from '#core/di/get-it.ts';
import type { AppError } from '#core/error/app-error.ts';
import { uiMessage } from '#core/error/ui-message.ts';
import { LaunchUrlUtil } from '#core/launch-url/launch-url-util.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { AppDialogMessage } from '#shared/widgets/app-dialog/app-dialog-message.tsx';

/**
 * Returns a handler instead of launching, because the call itself runs during render; launching
 * here would open the browser whenever the dialog is drawn. The handler does not call pop.
 */
const opener = (url: string) => () =>
  void getIt.get(LaunchUrlUtil).safeLaunchUrlInBrowserByUrl(url);

export function AuthErrorModalPage({ error, pop }: { error: AppError; pop: Pop }) {
  const texts = useLocalizations();
  return (
    <AppDialogMessage
      dim="overGame"
      title={texts.errorOccurred}
      message={uiMessage(error, texts)}
      primaryText={texts.confirmAction}
      onPrimary={pop}
    />
  );
}

export function GoogleNoCredentialErrorModalPage({ pop }: { pop: Pop }) {
  const texts = useLocalizations();
  return (
    <AppDialogMessage
      dim="overGame"
      title={texts.googleNoCredentialTitle}
      message={texts.googleNoCredentialDescription}
      primaryText={texts.googleNoCredentialOpenSettings}
      onPrimary={opener('https://myaccount.google.com/connections/settings')}
      secondaryText={texts.confirmAction}
      onSecondary={pop}
    />
  );
}

export function GooglePlayServicesErrorModalPage({ pop }: { pop: Pop }) {
  const texts = useLocalizations();
  return (
    <AppDialogMessage
      dim="overGame"
      title={texts.googlePlayServicesTitle}
      message={texts.googlePlayServicesDescription}
      primaryText={texts.googlePlayServicesUpdateAction}
      onPrimary={opener('https://play.google.com/store/apps/details?id=com.google.android.gms')}
      secondaryText={texts.confirmAction}
      onSecondary={pop}
    />
  );
}
