/*
 * Serves drawn pictures in development and emits them all in a build, both through one `Art`,
 * which `configResolved` creates before the other hooks need it. During a build each source module
 * is searched for picture names, and one that nothing drawn fits stops it. `phoneScenes` is handed
 * to `Art` and derives the narrower versions of a scene from its SVG.
 */
import { extname, join, relative } from 'node:path';
import type { Plugin } from 'vite';
import { phoneFileOf, phoneShape, sceneOf } from '../src/core/image/scene-file.ts';
import { Art, pictureTypes } from './art.ts';

/**
 * Takes the name after `assets/` with its `${...}` holes, if a quote, a backtick or a bracket
 * stands on both sides.
 */
const named = /["'`(]\/?assets\/((?:[\w./-]|\$\{[^}]*\})+\.(?:webp|png|svg|jpg))(?=["'`)])/g;

/** Gives the application the pictures of `art/` under `assets/`, and checks those that it names. */
export function pictures(): Plugin {
  let root = '';
  let art: Art;

  return {
    name: 'pictures',
    configResolved(config) {
      root = config.root;
      art = new Art(join(root, 'art'), phoneScenes);
    },
    watchChange(file) {
      if (file.startsWith(join(root, 'art'))) art.refresh();
    },
    configureServer(server) {
      server.middlewares.use(async (request, response, next) => {
        const [path = ''] = request.url?.split('?') ?? [];
        const type = pictureTypes[extname(path)];
        if (!type || !path.startsWith('/assets/')) return next();
        try {
          const picture = await art.read(path.slice('/assets/'.length));
          if (picture) response.setHeader('Content-Type', type);
          else response.statusCode = 404;
          response.end(picture);
        } catch (error) {
          next(error);
        }
      });
    },
    transform: {
      filter: { id: { include: /\/src\//, exclude: /node_modules/ }, code: /assets\// },
      async handler(code, module) {
        // The development server skips this check; there a missing picture is answered with 404.
        if (this.environment.mode !== 'build') return;
        const drawn = await art.names();
        for (const [, name = ''] of code.matchAll(named)) {
          for (const missing of missingOf(name, drawn)) {
            this.error(
              `${relative(root, module)} shows assets/${missing}, which art/ doesn't have`,
            );
          }
        }
      },
    },
    async generateBundle() {
      await Promise.all(
        (await art.names()).map(async (name) => {
          const source = await art.read(name);
          if (source) this.emitFile({ type: 'asset', fileName: `assets/${name}`, source });
        }),
      );
    },
  };
}

/** A composed name needs pictures that fit it; a choice between two texts in it needs both. */
function missingOf(name: string, drawn: string[]): string[] {
  // `cards/${x ? 'ace' : 'king'}.webp` becomes `cards/ace.webp` and `cards/king.webp`, each
  // checked by itself. The recursion resolves further choices in the same name.
  const choice = /\$\{[^}?]*\?\s*["']([\w./-]*)["']\s*:\s*["']([\w./-]*)["']\s*\}/;
  const [, ...texts] = choice.exec(name) ?? [];
  if (texts.length) return texts.flatMap((text) => missingOf(name.replace(choice, text), drawn));
  // Other holes stand for any text: `cards/${name}.webp` becomes `^cards/.*\.webp$`, and a single
  // picture that fits is enough.
  const fixed = name.split(/\$\{[^}]*\}/).map((text) => text.replaceAll('.', '\\.'));
  const pattern = new RegExp(`^${fixed.join('.*')}$`);
  return drawn.some((picture) => pattern.test(picture)) ? [] : [name];
}

/** What phones see of a scene, as wide as they need it. */
function phoneScenes(name: string, svg: string): [string, string][] {
  const scene = sceneOf(`assets/${name}`);
  if (!scene) return [];
  const [, fullWidth, fullHeight] =
    /^<svg [^>]*?width="(\d+)" height="(\d+)"/.exec(svg)?.map(Number) ?? [];
  if (!fullWidth || !fullHeight) throw new Error(`${name} doesn't begin with its size`);
  // The height is cut to the phone's shape but never exceeds the drawing. For a shape of 2, a
  // scene of 2560×1920 keeps 1280; `top` is then 640 for the bottom end, and 320 otherwise, which
  // shows the middle.
  const height = Math.min(fullHeight, fullWidth / phoneShape);
  const top = (fullHeight - height) / (scene.end === 'bottom' ? 1 : 2);
  return scene.widths.map((width) => {
    const size = `width="${width}" height="${Math.round((width * height) / fullWidth)}"`;
    const box = `viewBox="0 ${top} ${fullWidth} ${height}"`;
    // The whole scene is nested unchanged; the outer view box crops it and the outer size scales
    // it.
    const seen = `<svg xmlns="http://www.w3.org/2000/svg" ${size} ${box}>${svg}</svg>`;
    return [phoneFileOf(name, width), seen];
  });
}
