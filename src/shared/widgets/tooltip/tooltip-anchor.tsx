import {
  type ReactElement,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
} from 'react';
import { classNames } from '../class-names.ts';
import styles from './tooltip-anchor.module.css';

interface TooltipAnchorProps {
  /** The target: one element. */
  children: ReactElement;
  tooltip: ReactNode;
  isVisible: boolean;
  /** Where the tooltip stands, in the middle of that side. */
  side: 'left' | 'right' | 'top' | 'bottom';
  /** Between the target and the tooltip. */
  gap?: number;
  /**
   * For any tap while the tooltip is there, on it or elsewhere; what lies elsewhere gets the tap
   * too. Such a tooltip fades in and out.
   */
  onDismiss?: () => void;
}

/** Shows a tooltip beside its target, above everything else, wherever the target moves. */
export function TooltipAnchor(props: TooltipAnchorProps) {
  const { children, tooltip, isVisible, side, gap = 0, onDismiss } = props;
  const ref = useRef<HTMLDivElement>(null);

  useLayoutEffect(() => {
    const element = ref.current;
    const target = element?.previousElementSibling;
    if (!isVisible || !(target instanceof HTMLElement)) return;
    element?.showPopover({ source: target });
    return () => element?.hidePopover();
  }, [isVisible]);

  const isDismissible = onDismiss !== undefined;
  const dismiss = useEffectEvent(() => onDismiss?.());
  useEffect(() => {
    if (!isVisible || !isDismissible) return;
    const onClick = (event: MouseEvent) => {
      if (event.target instanceof Node && ref.current?.contains(event.target)) {
        event.stopPropagation();
      }
      // Afterwards, so that a tap on what opens the tooltip closes it too.
      setTimeout(dismiss);
    };
    window.addEventListener('click', onClick, { capture: true });
    return () => window.removeEventListener('click', onClick, { capture: true });
  }, [isVisible, isDismissible]);

  return (
    <>
      {children}
      <div
        ref={ref}
        popover="manual"
        role="tooltip"
        className={classNames(styles.tooltip, styles[side], isDismissible && styles.fading)}
        style={{ '--gap': `${gap}px` }}
      >
        {(isVisible || isDismissible) && tooltip}
      </div>
    </>
  );
}
