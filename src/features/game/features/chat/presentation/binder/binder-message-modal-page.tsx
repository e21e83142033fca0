/*
 * Asks the player for the text of a new phrase in a modal dialog and hands it back through pop.
 * The draft lives in local state that the text field both shows and updates, so nothing outside
 * the dialog learns of it before the done button is pressed. That button has a handler only while
 * the draft holds more than white space.
 */
import { useState } from 'react';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { AppDialogScaffold } from '#shared/widgets/app-dialog/app-dialog-scaffold.tsx';
import { AppDialogScrollArea } from '#shared/widgets/app-dialog/app-dialog-scroll-area.tsx';
import { AppDialogTextField } from '#shared/widgets/app-dialog/app-dialog-text-field.tsx';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';
import styles from './binder.module.css';

/** Answers with the text of a new phrase. */
export default function BinderMessageModalPage({ pop }: { pop: Pop<string> }) {
  const texts = useLocalizations();
  // "   " trims to an empty string, so onPressed stays undefined; " hi " enables the button and is
  // popped as typed, with its spaces.
  const [text, setText] = useState('');
  return (
    <AppDialogScaffold
      title={texts.binderNewTemplateTitle}
      dim="overUi"
      onClose={pop}
      actions={
        <DialogActionButton onPressed={text.trim() ? () => pop(text) : undefined}>
          {texts.done}
        </DialogActionButton>
      }
    >
      <AppDialogScrollArea>
        <p className={styles.description}>{texts.binderInputDescription}</p>
      </AppDialogScrollArea>
      <AppDialogTextField
        value={text}
        onChanged={setText}
        placeholder={texts.binderInputPlaceholder}
      />
    </AppDialogScaffold>
  );
}
