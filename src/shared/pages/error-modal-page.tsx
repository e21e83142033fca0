/*
 * Shows an error in a dialog and logs it through the analytics interactor. Both take their text
 * from the same error and localizations, but the log gets the full message and the player the one
 * meant for the interface.
 */
import { type ComponentProps, useEffect, useEffectEvent } from 'react';
import { AnalyticsErrorParserInteractor } from '#core/analytics/analytics-error-parser-interactor.ts';
import { getIt } from '#core/di/get-it.ts';
import type { AppError } from '#core/error/app-error.ts';
import { fullMessage, uiMessage } from '#core/error/ui-message.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { AppDialogMessage } from '#shared/widgets/app-dialog/app-dialog-message.tsx';

type Actions = Partial<ComponentProps<typeof AppDialogMessage>>;

/** Tells the player, and analytics, of an error; the one button closes it, unless `actions` differ. */
export default function ErrorModalPage(props: { error: AppError; actions?: Actions; pop: Pop }) {
  const texts = useLocalizations();
  const count = useEffectEvent(() =>
    getIt
      .get(AnalyticsErrorParserInteractor)
      .loggingError(props.error, fullMessage(props.error, texts)),
  );
  // The empty list ties logging to mounting: new props or another language render again without
  // counting the error twice.
  useEffect(() => count(), []);
  // `actions` are spread last and replace any default of the same name; an `onPrimary` given there
  // takes the place of `pop`.
  return (
    <AppDialogMessage
      dim="overGame"
      title={texts.errorOccurred}
      message={uiMessage(props.error, texts)}
      primaryText={texts.confirmAction}
      onPrimary={props.pop}
      {...props.actions}
    />
  );
}
