import { extname } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Art } from '../../../build/art.ts';
import { type Call, ok, Refusal, type Routes } from '../../server/route.ts';
import { contentTypes } from '../../server/static-files.ts';

const art = new Art(fileURLToPath(new URL('../../art', import.meta.url)));

/** The address of a picture: "items/x.webp" is the entry x of `world/art/items/items.ts`. */
export const pictureUrl = (name: string) => `https://cdn.tavermo.example/${name}`;

/** A picture as the catalogues name one: "items/x", without its ending. */
export const imageOf = (name: string) => ({ url: pictureUrl(`${name}.webp`) });

async function show({ param }: Call) {
  const name = param('name');
  const type = contentTypes[extname(name)];
  const picture = type && (await art.read(name));
  if (!picture) throw new Refusal(404, 'NOT_FOUND', `No picture ${name}`);
  return ok(picture, { 'content-type': type });
}

export const routes: Routes = {
  'GET //cdn/*name': show,
  // For what the client draws.
  'GET //outside/pictures/*name': show,
};
