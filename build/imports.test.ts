/*
 * Gives `findWrongImports` small invented sources and counts the faults it returns, first for the
 * layers' rules, then for cycles. No source file is read, but the aliases are those of the real
 * package.json, so a change there can fail these rows.
 */
import { expect, test } from 'vitest';
import manifest from '../package.json' with { type: 'json' };
import { findWrongImports } from './imports.ts';

const faults = (sources: Record<string, string>) =>
  findWrongImports(new Map(Object.entries(sources)), manifest.imports);

// The last three rows are allowed: presentation may use domain and core, and tests and the kit may
// reach anywhere.
test.each([
  ['src/core/a.ts', "import { b } from '#shared/b.ts';", 1],
  ['src/core/a.ts', "import type {\n  B, // it's far\n} from '../app/b.ts';", 1],
  ['src/shared/a.ts', "const b = lazy(() =>\n  import(\n'#game/b.tsx'));", 1],
  ['plugins/p/a.ts', "export * from '../../src/features/b.ts';", 1],
  ['src/features/f/a.ts', "import '#app/b.ts';", 1],
  ['src/features/f/data/a.ts', "import b, { c } from '../presentation/b.ts';", 1],
  ['src/features/game/core/a.ts', "export type { B } from '#features/game/features/b.ts';", 1],
  ['src/app/a.ts', "import * as b from '#test/b.ts';", 1],
  ['src/platform/a.ts', "type B = import('#core/b.ts').B;", 1],
  ['src/app/a.ts', "import '../../world/b.ts';", 1],
  ['world/a.ts', "import '#core/b.ts';", 1],
  ['src/features/f/presentation/a.ts', "import '../domain/b.ts';\nimport '#core/b.ts';", 0],
  ['src/core/a.test.ts', "import '#app/b.ts';", 0],
  ['src/kit/a.ts', "import '#test/b.ts';", 0],
])('%s with %j has %i wrong imports', (file, text, count) => {
  expect(faults({ [file]: text })).toHaveLength(count);
});

// The chain is a → b → c, and c leads back to a. Only a plain import closes the cycle, as types
// and lazy imports load nothing at the start.
test.each([
  ["import { a } from '#core/a.ts';", 1],
  ["import type { A } from './a.ts';", 0],
  ["const a = () => import('./a.ts');", 0],
])('a way back by %j makes %i cycles', (back, count) => {
  expect(
    faults({
      'src/core/a.ts': "import './b.ts';",
      'src/core/b.ts': "export { c } from './c.ts';",
      'src/core/c.ts': back,
    }),
  ).toHaveLength(count);
});
