import type { ComponentProps, ReactNode } from 'react';
import { CircularProgress } from '../loading/circular-progress.tsx';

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
      {...props}
    >
      {background}
      {isLoading ? <CircularProgress /> : children}
    </button>
  );
}
