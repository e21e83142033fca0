import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const game = fileURLToPath(new URL('../../src/features/game', import.meta.url));

/** Every method that the client may call, with the kinds of its parameters, as the wrappers say. */
export const clientMethods = readdirSync(game, { recursive: true, encoding: 'utf8' })
  .filter((file) => /ffi.[\w-]+-wrapper\.ts$/.test(file))
  .sort()
  .flatMap((file) =>
    readFileSync(`${game}/${file}`, 'utf8').split("@ClientCallableClass('").slice(1),
  )
  .flatMap((wrapper) =>
    [...wrapper.matchAll(/@(?:ClientCallable|Dropped)\(([^@]*?)\)\s+(?:async )?(\w+)\(/g)].map(
      ([, parameters = '', name]) => ({
        method: `${wrapper.split("'", 1)[0]}:${name}`,
        kinds: parameters.match(/\b(?:int64|int|double|text|flag|list|any)\b/g) ?? [],
      }),
    ),
  );
