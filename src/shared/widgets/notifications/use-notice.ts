import { useEffect, useState } from 'react';

/** Something that is shown until three seconds after it was last set. */
export function useNotice<T>(): [T | undefined, (value: T | undefined) => void] {
  const [shown, setShown] = useState<{ value: T | undefined }>();
  useEffect(() => {
    if (!shown) return;
    const timer = setTimeout(() => setShown(undefined), 3000);
    return () => clearTimeout(timer);
  }, [shown]);
  return [shown?.value, (value) => setShown({ value })];
}
