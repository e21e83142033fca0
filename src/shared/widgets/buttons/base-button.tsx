import type { ComponentProps, MouseEvent, ReactNode } from 'react';
import { classNames } from '../class-names.ts';
import { CircularProgress } from '../loading/circular-progress.tsx';
import styles from './base-button.module.css';

export interface BaseButtonProps extends Omit<ComponentProps<'button'>, 'onClick' | 'type'> {
  /** Without it the button is disabled. Gets no event, which a page would take for its result. */
  onPressed?: () => void;
  /** Shows a spinner in place of the content; presses are ignored. */
  isLoading?: boolean;
  /** A picture behind the content. */
  background?: ReactNode;
}

/** What every button does. Its look comes from the class. */
export function BaseButton({
  children,
  onPressed,
  isLoading,
  background,
  className,
  ...props
}: BaseButtonProps) {
  return (
    <button
      type="button"
      disabled={!onPressed}
      // Disabled, it would lose the focus, and whoever uses the keyboard would lose their place.
      aria-disabled={isLoading || undefined}
      aria-busy={isLoading}
      onClick={isLoading ? undefined : () => onPressed?.()}
      className={classNames(styles.button, className)}
      {...props}
    >
      {background}
      {isLoading ? <CircularProgress /> : children}
      {onPressed && <span className={styles.reach} onClickCapture={yieldToNeighbour} />}
    </button>
  );
}

/** Where the touch area lies over a control beside the button, the touch is that control's. */
function yieldToNeighbour(event: MouseEvent<HTMLElement>) {
  const button = event.currentTarget.parentElement;
  // A click that no pointer made has no place.
  if (!button || (event.clientX === 0 && event.clientY === 0)) return;
  const control = document
    .elementsFromPoint(event.clientX, event.clientY)
    .find((it) => it.className !== styles.reach && covers(it, event.clientX, event.clientY))
    ?.closest<HTMLElement>('button, input, a');
  const { x, y, width, height } = button.getBoundingClientRect();
  // What lies below the button's middle is its ground, not a neighbour.
  if (!control || covers(control, x + width / 2, y + height / 2)) return;
  event.stopPropagation();
  control.focus();
  control.click();
}

function covers(element: Element, x: number, y: number): boolean {
  const { left, right, top, bottom } = element.getBoundingClientRect();
  return x >= left && x <= right && y >= top && y <= bottom;
}
