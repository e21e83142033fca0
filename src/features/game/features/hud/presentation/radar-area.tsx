import { useEffect, useRef } from 'react';
import { useBloc } from '#core/bloc/bloc-provider.tsx';
import type { RadarRect } from '../data/hud-service.ts';
import { HudCubit } from './hud-cubit.ts';

/** An empty square in which the client draws its radar; tells it where that is on the screen. */
export function RadarArea({ className }: { className?: string }) {
  const hud = useBloc(HudCubit);
  const ref = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const area = ref.current;
    if (!area) return;
    let last: string | undefined;
    const report = () => {
      const { left, right, bottom, top, width } = area.getBoundingClientRect();
      const ratio = window.devicePixelRatio;
      const rect: RadarRect = [left * ratio, right * ratio, bottom * ratio, top * ratio];
      if (width === 0 || String(rect) === last) return;
      last = String(rect);
      hud.setMiniMapRectParams(rect);
    };
    // The observer tells of the first layout; the canvas's scale changes no size that it sees.
    const observer = new ResizeObserver(report);
    observer.observe(area);
    window.addEventListener('resize', report);
    return () => {
      observer.disconnect();
      window.removeEventListener('resize', report);
    };
  }, [hud]);

  return <div ref={ref} className={className} />;
}
