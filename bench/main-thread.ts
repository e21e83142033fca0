import type { CDPSession, Page } from 'playwright';

/** Counts in processor time, on which a busy machine has less of an effect than on the clock. */
export async function watchMainThread(page: Page): Promise<CDPSession> {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  return session;
}

/** The processor time of the main thread so far, and how often it has worked for a frame. */
export async function workOf(session: CDPSession) {
  const { metrics } = await session.send('Performance.getMetrics');
  const value = (name: string) => metrics.find((metric) => metric.name === name)?.value ?? 0;
  return {
    ms: 1000 * value('TaskDuration'),
    passes: value('RecalcStyleCount') + value('LayoutCount'),
  };
}

export interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  /** Processor time, in microseconds: what other programs take of the machine doesn't count. */
  tdur?: number;
  args?: { name?: string; tileData?: { layerId: number } };
}

/** The browser's tasks, frames and rastered tiles during the play. */
export async function traceOf(page: Page, play: () => Promise<unknown>): Promise<TraceEvent[]> {
  const session = await page.context().newCDPSession(page);
  const events: TraceEvent[] = [];
  session.on('Tracing.dataCollected', ({ value }) => events.push(...(value as never[])));
  await session.send('Tracing.start', { categories: 'disabled-by-default-devtools.timeline' });
  await play();
  const completed = new Promise((resolve) => session.once('Tracing.tracingComplete', resolve));
  await session.send('Tracing.end');
  await completed;
  return events;
}
