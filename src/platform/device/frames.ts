/**
 * Tells how long each frame takes, in milliseconds from its beginning until the main thread has
 * painted it; a page can't see the rest. It keeps frames coming until it is stopped.
 */
export function followFrameDurations(onFrame: (duration: number) => void): () => void {
  const { port1, port2 } = new MessageChannel();
  port1.onmessage = ({ data }: MessageEvent<number>) => onFrame(performance.now() - data);
  let frame = requestAnimationFrame(function begin(start) {
    port2.postMessage(start);
    frame = requestAnimationFrame(begin);
  });
  return () => {
    cancelAnimationFrame(frame);
    port1.close();
  };
}

const usualRates = [60, 90, 120, 144, 165];

/** A browser doesn't tell it: this is the usual rate nearest to a few quick frames. */
export async function measureRefreshRate(): Promise<number> {
  const intervals: number[] = [];
  let last = await new Promise(requestAnimationFrame);
  while (intervals.length < 8) {
    const now = await new Promise(requestAnimationFrame);
    intervals.push(now - last);
    last = now;
  }
  // Late frames say nothing of the display, and the very shortest may be catching up.
  const rate = 1000 / (intervals.sort((a, b) => a - b)[2] ?? 0);
  return usualRates.reduce((a, b) => (Math.abs(b - rate) < Math.abs(a - rate) ? b : a));
}
