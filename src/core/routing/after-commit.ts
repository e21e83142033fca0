import { flushSync } from 'react-dom';

const due = new Set<() => void>();

/**
 * For a layout effect that measures or moves the focus. A page takes several commits to arrive, and
 * each look at it in between styles and lays it out anew; this runs after the last of them, and
 * what it sets is drawn in the same frame. Gives the function that calls it off.
 */
export function afterCommit(task: () => void): () => void {
  if (due.size === 0) queueMicrotask(run);
  due.add(task);
  return () => void due.delete(task);
}

function run(): void {
  flushSync(() => {
    for (const task of due) {
      due.delete(task);
      try {
        task();
      } catch (error) {
        reportError(error);
      }
    }
  });
}
