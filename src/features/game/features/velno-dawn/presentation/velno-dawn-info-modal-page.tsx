/*
 * Shows the subscription's terms in a dialog whose button and close action do the same. Title and
 * text come from the cubit's snapshot, and a localized text steps in where one is missing or
 * empty.
 */
import { useState } from 'react';
import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { AppDialogColoredText } from '#shared/widgets/app-dialog/app-dialog-colored-text.tsx';
import { AppDialogScaffold } from '#shared/widgets/app-dialog/app-dialog-scaffold.tsx';
import { AppDialogScrollArea } from '#shared/widgets/app-dialog/app-dialog-scroll-area.tsx';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';
import { VelnoDawnCubit } from './velno-dawn-cubit.ts';

export default function VelnoDawnInfoModalPage({ pop }: { pop: Pop }) {
  const texts = useLocalizations();
  // `useState` keeps the value of the first render, so a refresh behind the open dialog doesn't
  // swap the text while it is being read. A snapshot that arrives only later is not picked up
  // either.
  const [snapshot] = useState(useBloc(VelnoDawnCubit).state.snapshot);
  const close = () => pop();
  return (
    <AppDialogScaffold
      title={snapshot?.name || texts.velnoDawnTitle}
      size="large"
      dim="overGame"
      onClose={close}
      actions={
        <DialogActionButton dialogStyle="gold" onPressed={close}>
          {texts.velnoDawnInfoOk}
        </DialogActionButton>
      }
    >
      <AppDialogScrollArea>
        <p>
          <AppDialogColoredText>
            {snapshot?.termsText || texts.velnoDawnInfoBody}
          </AppDialogColoredText>
        </p>
      </AppDialogScrollArea>
    </AppDialogScaffold>
  );
}
