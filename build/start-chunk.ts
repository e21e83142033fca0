import { fileURLToPath } from 'node:url';

interface Graph {
  getModuleInfo(id: string): { importedIds: readonly string[] } | null;
}

const entry = fileURLToPath(new URL('../src/main.tsx', import.meta.url));

/**
 * Keeps all that the first screen imports in one file. Left alone, the bundler makes a file of each
 * piece that some later screen shares, and the start waits for dozens of requests.
 */
export function startChunk() {
  let needed: Set<string> | undefined;
  return {
    name(id: string, graph: Graph) {
      if (!needed) {
        needed = new Set(graph.getModuleInfo(entry)?.importedIds);
        for (const module of needed) {
          for (const imported of graph.getModuleInfo(module)?.importedIds ?? [])
            needed.add(imported);
        }
      }
      return needed.has(id) ? 'start' : null;
    },
  };
}
