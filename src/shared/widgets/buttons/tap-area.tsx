/** Takes taps where no button is seen. Keys and screen readers have another way to do the same. */
export function TapArea({ className, onTap }: { className?: string; onTap?: () => void }) {
  return (
    <button
      type="button"
      className={className}
      aria-hidden="true"
      tabIndex={-1}
      onClick={() => onTap?.()}
    />
  );
}
