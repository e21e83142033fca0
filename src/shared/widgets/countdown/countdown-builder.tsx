import { type ReactNode, useEffect, useEffectEvent, useReducer, useRef } from 'react';

interface CountdownBuilderProps {
  endsAt: Date;
  /** Draws the remaining time. All times are in milliseconds. */
  children: (remaining: number) => ReactNode;
  /** How large a part of the remaining time is shown: seconds, minutes. */
  tickInterval?: number;
  /**
   * Told when nothing remains, and once more a second later: whoever is asked then counts in whole
   * seconds, and may have answered that 0 are left. Told again only after an end that lay ahead.
   */
  onExpired?: () => void;
}

/** Shows a time that runs out. */
export function CountdownBuilder(props: CountdownBuilderProps) {
  const { endsAt, children, tickInterval = 1000, onExpired } = props;
  const [, repaint] = useReducer((count: number) => count + 1, 0);
  const expire = useEffectEvent(() => onExpired?.());
  const end = endsAt.getTime();
  const timesTold = useRef(0);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const tick = () => {
      repaint();
      const remaining = end - Date.now();
      if (remaining > 0) {
        timesTold.current = 0;
        // Only past the next whole interval is the shown number surely another one.
        timer = setTimeout(tick, (remaining % tickInterval) + 1);
      } else if (timesTold.current < 2) {
        timer = setTimeout(tell, timesTold.current * 1000);
      }
    };
    const tell = () => {
      timesTold.current++;
      tick();
      expire();
    };
    tick();
    return () => clearTimeout(timer);
  }, [end, tickInterval]);

  return children(Math.max(end - Date.now(), 0));
}
