import { type ComponentProps, useState } from 'react';

export interface TextInputProps extends Omit<ComponentProps<'input'>, 'value' | 'onChange'> {
  value: string;
  onChanged: (text: string) => void;
  /** What the field takes of a typed text, and what it had before. */
  correct?: (typed: string, before: string) => string;
}

/**
 * The input of every field whose text is kept elsewhere. Many keyboards compose words, and would
 * type one again that is changed meanwhile: the field shows a correction when the word is finished.
 */
export function TextInput({ value, onChanged, correct = (it) => it, ...props }: TextInputProps) {
  const [composed, setComposed] = useState<string>();
  function take(field: HTMLInputElement, isComposing: boolean) {
    const { value: typed, selectionStart } = field;
    const text = correct(typed, value);
    if (!isComposing && text !== typed) {
      // Setting the text sends the caret to its end.
      const caret = correct(typed.slice(0, selectionStart ?? undefined), value).length;
      field.value = text;
      field.setSelectionRange(caret, caret);
    }
    setComposed(isComposing ? typed : undefined);
    onChanged(text);
  }
  // Not once the owner has put in something else.
  const isComposed = composed !== undefined && correct(composed, value) === value;
  return (
    <input
      {...props}
      value={isComposed ? composed : value}
      onChange={({ target, nativeEvent }) => take(target, (nativeEvent as InputEvent).isComposing)}
      onCompositionEnd={({ currentTarget }) => take(currentTarget, false)}
    />
  );
}
