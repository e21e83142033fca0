import { useState } from 'react';

/** A control's own copy of its value: it answers a touch at once, and follows each changed input. */
export function useLocalValue<T>(input: T) {
  const [value, setValue] = useState(input);
  const [lastInput, setLastInput] = useState(input);
  if (!Object.is(input, lastInput)) {
    setLastInput(input);
    setValue(input);
  }
  return [value, setValue] as const;
}
