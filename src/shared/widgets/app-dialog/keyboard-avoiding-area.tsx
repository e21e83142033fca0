import { type ReactNode, useEffect, useRef } from 'react';
import { ImeInsetsService } from '#plugins/launcher-ime-insets/ime-insets-service.ts';
import styles from './keyboard-avoiding-area.module.css';

/** Between a field and the keyboard, in the window's pixels. */
const gap = 10;

/** Moves up as far as the text field that has the focus needs to stay above the keyboard. */
export function KeyboardAvoidingArea({ children }: { children: ReactNode }) {
  const ref = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const area = ref.current;
    if (!area) return;
    const insets = ImeInsetsService.instance;
    let lastKeyboard = 0;
    let frame = 0;

    const avoid = (keyboard: number) => {
      cancelAnimationFrame(frame);
      frame = requestAnimationFrame(() => {
        const field = document.activeElement;
        const isCovered = keyboard > 0 && field && area.contains(field);
        area.style.setProperty('--shift', `${isCovered ? shiftOf(area, field, keyboard) : 0}`);
      });
    };
    const subscription = insets.changes.subscribe((bottom) => {
      if (bottom > 0) lastKeyboard = bottom;
      avoid(bottom);
    });
    // While the focus goes from one field to another, some devices report no keyboard.
    const onFocus = ({ target }: FocusEvent) => {
      const isText = target instanceof Element && target.matches(':read-write');
      avoid(insets.bottom || (isText ? lastKeyboard : 0));
    };
    const onBlur = () => avoid(0);
    document.addEventListener('focusin', onFocus);
    document.addEventListener('focusout', onBlur);
    return () => {
      cancelAnimationFrame(frame);
      subscription.unsubscribe();
      document.removeEventListener('focusin', onFocus);
      document.removeEventListener('focusout', onBlur);
    };
  }, []);

  return (
    <div ref={ref} className={styles.area}>
      {children}
    </div>
  );
}

/** In canvas pixels. */
function shiftOf(area: Element, field: Element, keyboard: number): number {
  const scale = area.currentCSSZoom;
  const current = -new DOMMatrix(getComputedStyle(area).transform).f;
  const bottom = field.getBoundingClientRect().bottom / scale + current;
  return Math.max(0, bottom - (window.innerHeight - keyboard - gap) / scale);
}
