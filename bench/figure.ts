export interface Figure {
  name: string;
  value: number;
  aim?: { atMost: number } | { atLeast: number };
}

/** Gives a figure to the table of `npm run bench`, when that is who runs the benchmark. */
export function figure(name: string, value: number, aim?: Figure['aim']): void {
  process.send?.({ name, value, aim } satisfies Figure);
}
