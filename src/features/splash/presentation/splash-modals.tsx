/*
 * Shows the splash flow's dialogs and passes each button press to the cubit. None of them closes
 * itself: the cubit's next state takes the modal off the page list. A press that leaves the state
 * alone, such as opening the store, therefore leaves the dialog in place. Promises are dropped
 * with void because the outcome arrives as a state.
 */
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import type { AppError } from '#core/error/app-error.ts';
import { uiMessage } from '#core/error/ui-message.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppDialogMessage } from '#shared/widgets/app-dialog/app-dialog-message.tsx';
import { AppDialogNotice } from '#shared/widgets/app-dialog/app-dialog-notice.tsx';
import { InsufficientStorageDialog } from '#shared/widgets/app-dialog/insufficient-storage-dialog.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';
import { SplashCubit } from './splash-cubit.ts';
import styles from './splash-modals.module.css';

export function SoftUpdateModalPage() {
  const [texts, cubit] = [useLocalizations(), useBloc(SplashCubit)];
  return (
    <AppDialogMessage
      dim="overGame"
      title={texts.newVersionAvailable}
      message={texts.newVersionDesc}
      primaryText={texts.update}
      onPrimary={() => void cubit.proceedWithSoftUpdate()}
      secondaryText={texts.later}
      onSecondary={() => void cubit.dismissSoftUpdate()}
    />
  );
}

/**
 * Offers a single action and no "later": opening the store doesn't change the state, so the player
 * can't get past this dialog.
 */
export function ForceUpdateModalPage() {
  const [texts, cubit] = [useLocalizations(), useBloc(SplashCubit)];
  return (
    <AppDialogNotice
      title={texts.updateRequired}
      actions={
        <DialogActionButton onPressed={() => void cubit.openStoreForUpdate()}>
          {texts.update}
        </DialogActionButton>
      }
    >
      <AppImage src="assets/images/force_update_dialog_image.webp" width={1514} fit="contain" />
      <p className={styles.demand}>{texts.updateRequiredDesc}</p>
    </AppDialogNotice>
  );
}

export function NotificationPermissionModalPage() {
  const [texts, cubit] = [useLocalizations(), useBloc(SplashCubit)];
  // True from the tap on "turn on" until the cubit moves on to the update check. The dialog shows
  // itself as loading for that time, and the cubit ignores further answers.
  const isRequesting = useBlocState(
    SplashCubit,
    (state) => state.kind === 'notificationExplainer' && state.isRequesting,
  );
  return (
    <AppDialogMessage
      dim="overGame"
      title={texts.splashNotificationPermissionTitle}
      message={texts.splashNotificationPermissionDescription}
      isLoading={isRequesting}
      primaryText={texts.splashNotificationPermissionTurnOn}
      onPrimary={() => void cubit.turnOnNotifications()}
      secondaryText={texts.later}
      onSecondary={() => void cubit.dismissNotificationExplainer()}
    />
  );
}

/**
 * Trying again runs the whole start anew, gate included, and not just the step that failed.
 */
export function SplashErrorModalPage({ error }: { error: AppError }) {
  const [texts, cubit] = [useLocalizations(), useBloc(SplashCubit)];
  return (
    <AppDialogMessage
      dim="overGame"
      title={texts.errorOccurred}
      message={uiMessage(error, texts)}
      primaryText={texts.tryAgain}
      onPrimary={() => void cubit.initialize()}
    />
  );
}

/** Without a message, it was the package's check that failed. */
export function InstallApkErrorModalPage({ errorMessage }: { errorMessage?: string }) {
  // The fallback text replaces a missing message only; an empty string would pass the ?? and be
  // shown as it is. In both cases the demand to update follows after a blank line.
  const [texts, cubit] = [useLocalizations(), useBloc(SplashCubit)];
  return (
    <AppDialogMessage
      dim="overGame"
      title={texts.errorUpdateInstall}
      message={`${errorMessage ?? texts.apkValidationError}\n\n${texts.updateRequiredDesc}`}
      primaryText={texts.tryAgain}
      onPrimary={() => void cubit.retryInstallApk()}
      secondaryText={texts.updateManually}
      onSecondary={() => void cubit.openStoreForUpdate()}
    />
  );
}

export function InsufficientStorageApkModalPage(props: {
  requiredBytes: number;
  availableBytes: number;
}) {
  const cubit = useBloc(SplashCubit);
  // The two sizes come from the state that opened the modal. Trying again starts the install
  // without a saved package path.
  return <InsufficientStorageDialog {...props} onRetry={() => void cubit.retryInstallApk()} />;
}
