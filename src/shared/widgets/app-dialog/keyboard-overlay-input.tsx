import {
  type ChangeEvent,
  type ComponentProps,
  useContext,
  useEffect,
  useRef,
  useState,
} from 'react';
import { ImeInsetsService } from '#plugins/launcher-ime-insets/ime-insets-service.ts';
import { AppDialogKeyboardOverlayScope } from './keyboard-overlay-scope.ts';
import { StickyInputBar } from './sticky-input-bar.tsx';

type InputProps = Omit<ComponentProps<'input'>, 'value' | 'onChange' | 'onFocus' | 'ref'>;

export interface KeyboardOverlayInputProps extends InputProps {
  value: string;
  onChanged: (text: string) => void;
}

/**
 * A text input without a look of its own. In a dialog that asks for it, a copy of it stands above
 * the on-screen keyboard; both are inputs of the same kind, so a password is hidden in both.
 */
export function KeyboardOverlayInput({ onChanged, ...props }: KeyboardOverlayInputProps) {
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

  const input = {
    autoComplete: 'off',
    ...props,
    onChange: (event: ChangeEvent<HTMLInputElement>) => onChanged(event.target.value),
  };
  return (
    <>
      <input
        {...input}
        ref={field}
        onFocus={() => setEditedAbove(ImeInsetsService.instance.bottom > 0)}
      />
      {hasCopy && isEditedAbove && (
        <StickyInputBar
          input={input}
          onCleared={() => onChanged('')}
          onClosed={() => setEditedAbove(false)}
        />
      )}
    </>
  );
}
