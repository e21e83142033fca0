/*
 * Checks the import statements of given texts against the layers' rules and looks for cycles.
 * Imports are found by regular expressions, not by a parser, and each name is resolved to a path
 * from the project's root, which the rules' patterns then test. Imports that load at once also
 * form a graph, which `findCycles` walks depth first.
 */
import { posix } from 'node:path';

/** Who may not import whom, by paths from the project's root. */
const forbidden: [from: RegExp, to: RegExp, why: string][] = [
  [/^(src|plugins)\//, /^world\//, 'the application knows the world only as a peer'],
  [/^world\//, /^(src|plugins)\//, 'the world shares no code with the application'],
  [/^src\/platform\//, /^(src\/(?!platform\/)|plugins\/)/, 'platform stands below everything'],
  [/^src\/core\//, /^src\/(shared|features|app)\//, 'core stands below shared, features and app'],
  [/^(src\/shared|plugins)\//, /^src\/(features|app)\//, 'what features share knows none of them'],
  [/^src\/features\//, /^src\/app\//, 'app knows the features, not they it'],
  [/\/(domain|data)\//, /\/presentation\//, 'domain and data know no presentation'],
  [
    /^src\/features\/game\/core\//,
    /^src\/features\/game\/features\//,
    "the game's core stands below its features",
  ],
  [
    /^(src|plugins)\//,
    /^src\/(test|kit)\/|\.test\.tsx?$/,
    'what tests use stays out of the product',
  ],
];

/**
 * These files are free of the layers' rules, but still count for cycles.
 */
const mayReachAnywhere = /\.(test|kit)\.tsx?$|^src\/(test|kit)\/|\/test-fixtures\//;

/**
 * A pair of braces is skipped as a whole, so a comment with an apostrophe inside doesn't end the
 * match. The first group is set for `import type` and `export type`, which load nothing.
 */
const staticImport =
  /^(?:import|export)\s+(type\s)?(?:[\w\s,*$]|\{[^}]*\})*?(?:\bfrom\s*)?(?<=from\s*|import\s+)['"]([^'"]+)['"]/gm;
const lazyImport = /\b(?:import|new URL)\(\s*['"`]([^'"`]+)['"`]/g;

/** Every forbidden import and every cycle among the sources, which are texts by their paths. */
export function findWrongImports(
  sources: Map<string, string>,
  aliases: Record<string, string>,
): string[] {
  const resolve = (file: string, name: string) => {
    if (name.startsWith('.')) return posix.join(posix.dirname(file), name);
    if (name.startsWith('/')) return name.slice(1);
    const room = name.slice(0, name.indexOf('/') + 1);
    const target = aliases[`${room}*`];
    return target ? posix.join(target.replace('*', name.slice(room.length))) : '';
  };
  const faults: string[] = [];
  const loadedWith = new Map<string, string[]>();
  for (const [file, text] of sources) {
    const imports = [
      ...[...text.matchAll(staticImport)].map(([, type, name = '']) => ({
        to: resolve(file, name),
        loads: !type,
      })),
      ...[...text.matchAll(lazyImport)].map(([, name = '']) => ({
        to: resolve(file, name),
        loads: false,
      })),
    ];
    loadedWith.set(
      file,
      imports.filter(({ loads }) => loads).map(({ to }) => to),
    );
    if (mayReachAnywhere.test(file)) continue;
    for (const { to } of imports) {
      // The first rule that fits gives the reason, so an import yields one fault at most.
      const rule = forbidden.find(([source, target]) => source.test(file) && target.test(to));
      if (rule) faults.push(`${file} → ${to}: ${rule[2]}`);
    }
  }
  return [...faults, ...findCycles(loadedWith)];
}

function findCycles(graph: Map<string, string[]>): string[] {
  const cycles: string[] = [];
  const seen = new Set<string>();
  const visit = (file: string, way: string[]) => {
    const start = way.indexOf(file);
    // This has to come before the check of `seen`: a file that closes a cycle has been visited
    // already, and would be left without a report.
    if (start >= 0) cycles.push(`${[...way.slice(start), file].join(' → ')}: a cycle`);
    if (seen.has(file)) return;
    seen.add(file);
    for (const next of graph.get(file) ?? []) visit(next, [...way, file]);
  };
  for (const file of graph.keys()) visit(file, []);
  return cycles;
}
