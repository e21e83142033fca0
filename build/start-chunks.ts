import { fileURLToPath } from 'node:url';
import { minifySync, type Plugin } from 'vite';

interface Graph {
  getModuleInfo(id: string): { importedIds: readonly string[] } | null;
}

const entry = fileURLToPath(new URL('../src/main.tsx', import.meta.url));

/**
 * The files of the way from the launch to Play. Left alone, the bundler makes a file of each piece
 * that some later screen shares, and every screen waits for dozens of requests. A module goes to
 * the first file that takes it.
 */
export function startChunks() {
  const start = ['main.tsx'];
  return [
    // The browser reads each file on a thread of its own, so two are ready sooner than one.
    chunk('libraries', start, /node_modules/),
    chunk('start', start),
    chunk('sign-in', ['features/auth/presentation/auth-flow-page.tsx']),
    chunk('main-flow', [
      'features/main-flow/main-flow-page.tsx',
      'features/main-flow/install-main-flow.ts',
      'features/main/main-page-wrapper.tsx',
      'features/main/main-page.tsx',
    ]),
  ];
}

/** Our own functions keep their names for crash reports; the libraries' would add a fifth to them. */
export function shortLibraryNames(): Plugin {
  const mangle = { keepNames: { class: true, function: false } };
  return {
    name: 'short-library-names',
    renderChunk: (code, { name, fileName }) =>
      name === 'libraries' ? minifySync(fileName, code, { module: true, mangle }).code : null,
  };
}

/** Holds these modules of `src/` and all that they import; with `only`, a part of that. */
function chunk(name: string, roots: string[], only?: RegExp) {
  let needed: Set<string> | undefined;
  return {
    debugName: name,
    test: only,
    name(id: string, graph: Graph) {
      if (!needed) {
        needed = new Set(
          roots.map((it) => fileURLToPath(new URL(`../src/${it}`, import.meta.url))),
        );
        for (const module of needed) {
          const info = graph.getModuleInfo(module);
          if (!info) throw new Error(`${module} is no part of the application`);
          for (const imported of info.importedIds) needed.add(imported);
        }
        // It starts the application, and the kit's page shares these files.
        needed.delete(entry);
      }
      return needed.has(id) ? name : null;
    },
  };
}
