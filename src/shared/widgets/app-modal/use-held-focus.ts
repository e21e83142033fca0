import { type RefObject, useLayoutEffect } from 'react';

/** Keeps the focus from what lies below a modal, for as long as it is there; then gives it back. */
export function useHeldFocus(ref: RefObject<HTMLElement | null>): void {
  useLayoutEffect(() => {
    const modal = ref.current;
    if (!modal) return;
    const before = document.activeElement ?? document.body;
    const hold = () => {
      const focused = document.activeElement ?? document.body;
      // What comes later in the document lies above the modal.
      const isBelow = modal.compareDocumentPosition(focused) & Node.DOCUMENT_POSITION_PRECEDING;
      if (isBelow) modal.focus({ preventScroll: true });
    };
    hold();
    document.addEventListener('focusin', hold);
    return () => {
      document.removeEventListener('focusin', hold);
      if (before instanceof HTMLElement && modal.contains(document.activeElement)) before.focus();
    };
  }, [ref]);
}
