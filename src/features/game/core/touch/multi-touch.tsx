import { useEffect, useRef } from 'react';
import { getIt } from '#core/di/get-it.ts';
import { DisplayFrameTimingInteractor } from '#core/performance/display-frame-timing-interactor.ts';
import { MethodChannel } from '#platform/channels/method-channel.ts';
import { TouchTracker } from './touch-tracker.ts';

const channel = new MethodChannel('client');

/** Fills its page, unseen, and hands the touches that reach it to the game client. */
export function MultiTouch({ enabled = true }: { enabled?: boolean }) {
  const ref = useRef<HTMLDivElement>(null);

  useEffect(() => {
    const layer = ref.current;
    if (!layer || !enabled) return;
    const frames = getIt.get(DisplayFrameTimingInteractor);
    const tracker = new TouchTracker(
      // No answer is expected, and the next touch comes too soon for a report of each failure.
      (message) => channel.invoke('game:touchEvent', message).catch(() => {}),
      () => frames.current.frameInterval / 1000,
    );
    const listening = new AbortController();
    const options = { signal: listening.signal, capture: true, passive: true };
    layer.addEventListener('pointerdown', (it) => tracker.down(it.pointerId, it.x, it.y), options);
    // At the window, since a held finger goes on under a page that opens over the layer.
    addEventListener('pointermove', (it) => tracker.move(it.pointerId, it.x, it.y), options);
    addEventListener('pointerup', (it) => tracker.lift(it.pointerId, 'up'), options);
    addEventListener('pointercancel', (it) => tracker.lift(it.pointerId, 'cancel'), options);
    return () => {
      listening.abort();
      tracker.releaseAll();
    };
  }, [enabled]);

  return <div ref={ref} style={{ position: 'absolute', inset: 0, pointerEvents: 'auto' }} />;
}
