import { flushSync } from 'react-dom';

const due = new Set<() => void>();

/** Its first call comes after the frame's layout and before its painting. */
const frame = new ResizeObserver(run);

/** A covered web view may give no frames. */
const frameOverdueMs = 100;
let overdue: ReturnType<typeof setTimeout> | undefined;

/**
 * For a layout effect that measures or moves the focus. Looking at a page while it is built makes
 * the browser style it and lay it out at once, and anew after each commit; this waits until it has
 * done so for the next frame, and what it sets is drawn in the same one. Gives the function that
 * calls it off.
 */
export function afterLayout(task: () => void): () => void {
  if (!overdue) {
    frame.observe(document.documentElement);
    overdue = setTimeout(run, frameOverdueMs);
  }
  due.add(task);
  return () => void due.delete(task);
}

function run(): void {
  frame.disconnect();
  clearTimeout(overdue);
  // What a task draws may have tasks of its own.
  while (due.size > 0) flushSync(runDue);
  overdue = undefined;
}

function runDue(): void {
  for (const task of due) {
    due.delete(task);
    try {
      task();
    } catch (error) {
      reportError(error);
    }
  }
}
