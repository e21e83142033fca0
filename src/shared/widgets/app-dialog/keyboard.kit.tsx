import { useState } from 'react';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { KitScreen } from '#kit/kit-screen.tsx';
import { DialogActionButton } from '../buttons/dialog-action-button.tsx';
import { AppDialogScaffold } from './app-dialog-scaffold.tsx';
import { AppDialogTextField } from './app-dialog-text-field.tsx';
import { KeyboardAvoidingArea } from './keyboard-avoiding-area.tsx';
import { KeyboardStandIn } from './keyboard-stand-in.tsx';

export function InADialog() {
  const texts = useLocalizations();
  const [message, setMessage] = useState('');
  const [password, setPassword] = useState('');
  return (
    <KitScreen>
      <KeyboardStandIn />
      <AppDialogScaffold
        title={texts.binderNewTemplateTitle}
        actions={
          <DialogActionButton onPressed={message.trim() ? () => setMessage('') : undefined}>
            {texts.done}
          </DialogActionButton>
        }
      >
        <p>{texts.binderInputDescription}</p>
        <AppDialogTextField
          value={message}
          onChanged={setMessage}
          maxLength={120}
          placeholder={texts.binderInputPlaceholder}
        />
        <AppDialogTextField value={password} onChanged={setPassword} type="password" />
      </AppDialogScaffold>
    </KitScreen>
  );
}

export function InAnAvoidingArea() {
  const [name, setName] = useState('');
  return (
    <KeyboardAvoidingArea>
      <AppDialogTextField value={name} onChanged={setName} />
    </KeyboardAvoidingArea>
  );
}
