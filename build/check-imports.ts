/*
 * Prints each import fault among the TypeScript sources of three folders and makes the process end
 * with status 1 if there is one; otherwise it stays silent.
 */
import { readdirSync, readFileSync } from 'node:fs';
import manifest from '../package.json' with { type: 'json' };
import { findWrongImports } from './imports.ts';

const files = ['src', 'plugins', 'world']
  .flatMap((room) => readdirSync(room, { recursive: true }).map((name) => `${room}/${name}`))
  .filter((file) => /\.tsx?$/.test(file));
const sources = new Map(files.map((file) => [file, readFileSync(file, 'utf8')]));

for (const fault of findWrongImports(sources, manifest.imports)) {
  console.error(fault);
  process.exitCode = 1;
}
