import { type ReactNode, useEffect, useEffectEvent, useReducer } from 'react';

interface CountdownBuilderProps {
  endsAt: Date;
  /** Draws the remaining time. All times are in milliseconds. */
  children: (remaining: number) => ReactNode;
  /** How large a part of the remaining time is shown: seconds, minutes. */
  tickInterval?: number;
  /** Told once when nothing remains, and again after a new end. */
  onExpired?: () => void;
}

/** Shows a time that runs out. */
export function CountdownBuilder(props: CountdownBuilderProps) {
  const { endsAt, children, tickInterval = 1000, onExpired } = props;
  const [, repaint] = useReducer((count: number) => count + 1, 0);
  const expire = useEffectEvent(() => onExpired?.());
  const end = endsAt.getTime();

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const tick = () => {
      repaint();
      const remaining = end - Date.now();
      timer =
        remaining > 0
          ? // Only past the next whole interval is the shown number surely another one.
            setTimeout(tick, (remaining % tickInterval) + 1)
          : setTimeout(expire);
    };
    tick();
    return () => clearTimeout(timer);
  }, [end, tickInterval]);

  return children(Math.max(end - Date.now(), 0));
}
