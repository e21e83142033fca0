import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ImeInsetsService } from '#plugins/launcher-ime-insets/ime-insets-service.ts';
import { TextInput, type TextInputProps } from '../text-input.tsx';
import { AppDialogKeyboardOverlayScope } from './keyboard-overlay-scope.ts';
import { StickyInputBar } from './sticky-input-bar.tsx';

export interface KeyboardOverlayInputProps
  extends Omit<TextInputProps, 'onFocus' | 'onBlur' | 'ref'> {
  /** The player has finished here, be it in the field or in its copy. */
  onLeft?: () => void;
}

/**
 * A text input without a look of its own. In a dialog that asks for it, a copy of it stands above
 * the on-screen keyboard; both are inputs of the same kind, so a password is hidden in both.
 */
export function KeyboardOverlayInput({ onLeft, ...props }: KeyboardOverlayInputProps) {
  const hasCopy = useContext(AppDialogKeyboardOverlayScope);
  const [isEditedAbove, setEditedAbove] = useState(false);
  const field = useRef<HTMLInputElement>(null);

  useEffect(() => {
    const subscription = ImeInsetsService.instance.changes.subscribe((keyboard) => {
      const hasFocus = document.activeElement === field.current;
      setEditedAbove((isAlready) => keyboard > 0 && (isAlready || hasFocus));
    });
    return () => subscription.unsubscribe();
  }, []);

  const leave = useEffectEvent(() => onLeft?.());
  useEffect(() => (isEditedAbove ? () => leave() : undefined), [isEditedAbove]);

  const input = { autoComplete: 'off', ...props };
  return (
    <>
      <TextInput
        {...input}
        ref={field}
        onFocus={() => setEditedAbove(ImeInsetsService.instance.bottom > 0)}
        onBlur={() => (hasCopy && isEditedAbove) || onLeft?.()}
      />
      {hasCopy && isEditedAbove && (
        <StickyInputBar
          input={input}
          onCleared={() => props.onChanged('')}
          onClosed={() => setEditedAbove(false)}
        />
      )}
    </>
  );
}
