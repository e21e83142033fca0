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
