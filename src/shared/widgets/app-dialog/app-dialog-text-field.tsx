/*
 * The overlay keyboard input in the look of a dialog, with a localized hint where the caller gives
 * no placeholder.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import styles from './app-dialog-text-field.module.css';
import { KeyboardOverlayInput, type KeyboardOverlayInputProps } from './keyboard-overlay-input.tsx';

/** The text field of dialogs; `type="password"` hides what is typed. */
export function AppDialogTextField(
  props: Pick<
    KeyboardOverlayInputProps,
    'value' | 'onChanged' | 'placeholder' | 'maxLength' | 'type'
  >,
) {
  const { dialogTextFieldHint } = useLocalizations();
  // The placeholder comes after the spread to win over it; an empty string counts as given.
  return (
    <KeyboardOverlayInput
      {...props}
      placeholder={props.placeholder ?? dialogTextFieldHint}
      className={styles.field}
    />
  );
}
