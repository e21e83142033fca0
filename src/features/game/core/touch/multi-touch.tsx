import { useEffect, useRef } from 'react';
import { getIt } from '#core/di/get-it.ts';
import { DisplayFrameTimingInteractor } from '#core/performance/display-frame-timing-interactor.ts';
import { MethodChannel } from '#platform/channels/method-channel.ts';
import { TouchTracker } from './touch-tracker.ts';

const channel = new MethodChannel('client');

/** Beside the numbers of touches. */
const mouse = -1;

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

    // Not pointer events: while a finger scrolls a list, the browser tells of the others' touches only.
    // They stay with the layer, so a held finger goes on under a page that opens over it.
    const onTouch = (event: TouchEvent) => {
      for (const { identifier, clientX, clientY } of event.changedTouches) {
        if (event.type === 'touchstart') tracker.down(identifier, clientX, clientY);
        else if (event.type === 'touchmove') tracker.move(identifier, clientX, clientY);
        else tracker.lift(identifier, event.type === 'touchend' ? 'up' : 'cancel');
      }
      // Else the browser takes a swipe for a fling, and swallows the next tap as the one that stops it.
      // The touch's start is left to it, since a tap takes the focus from a text field.
      if (event.type === 'touchmove' && event.cancelable) event.preventDefault();
    };
    layer.addEventListener('touchstart', onTouch, options);
    layer.addEventListener('touchmove', onTouch, { ...options, passive: false });
    layer.addEventListener('touchend', onTouch, options);
    layer.addEventListener('touchcancel', onTouch, options);

    const onMouse = ({ type, pointerType, x, y }: PointerEvent) => {
      if (pointerType !== 'mouse') return;
      if (type === 'pointerdown') tracker.down(mouse, x, y);
      else if (type === 'pointermove') tracker.move(mouse, x, y);
      else tracker.lift(mouse, 'up');
    };
    layer.addEventListener('pointerdown', onMouse, options);
    // At the window, since nothing keeps a mouse with the layer.
    addEventListener('pointermove', onMouse, options);
    addEventListener('pointerup', onMouse, options);
    return () => {
      listening.abort();
      tracker.releaseAll();
    };
  }, [enabled]);

  return <div ref={ref} style={{ position: 'absolute', inset: 0, pointerEvents: 'auto' }} />;
}
