/*
 * Runs the benchmark scripts in child processes, strictly in turn so that they don't compete for
 * the machine. Each child sends its figures as messages, which become table rows; the table is
 * printed once the last child has ended.
 */
import { fork } from 'node:child_process';
import { once } from 'node:events';
import type { Figure } from './figure.ts';

// `npm run bench [-- name ...]`: the benchmarks one after the other, then their figures and aims.
const scripts = [
  'start/run',
  'bridge/run',
  'hud/run',
  'hud/long-lists',
  'shop/run',
  'cases/run',
  'images/run',
  'files/run',
  'memory/run',
  'soak/run',
  'monkey/run',
];

const wanted = process.argv.slice(2);
const rows: string[] = [];
for (const script of scripts) {
  // Arguments are matched against the folder alone, so `hud` selects both `hud/run` and
  // `hud/long-lists`.
  const [bench = ''] = script.split('/');
  if (wanted.length > 0 && !wanted.includes(bench)) continue;
  console.log(`\n${script}`);
  const child = fork(new URL(`./${script}.ts`, import.meta.url));
  child.on('message', (figure: Figure) =>
    rows.push(`| ${bench} | ${cellsOf(figure).join(' | ')} |`),
  );
  const [code] = await once(child, 'close');
  // A child killed by a signal gives null here, so it counts as failed too.
  if (code === 0) continue;
  rows.push(`| ${bench} | failed | | | |`);
  // Setting the code instead of exiting lets the other benchmarks still run.
  process.exitCode = 1;
}
console.log(
  ['', '| benchmark | figure | measured | aim | |', '|---|---|---|---|---|', ...rows].join('\n'),
);

function cellsOf({ name, value, aim }: Figure) {
  // Whole numbers and those from 10 up lose their decimals: 12.3 becomes 12, while 0.6 becomes
  // 0.60.
  const measured = value.toFixed(Number.isInteger(value) || Math.abs(value) >= 10 ? 0 : 2);
  if (!aim) return [name, measured, '', ''];
  const [text, isMet] =
    'atMost' in aim
      ? [`≤ ${aim.atMost}`, value <= aim.atMost]
      : [`≥ ${aim.atLeast}`, value >= aim.atLeast];
  return [name, measured, text, isMet ? 'met' : 'missed'];
}
