import { readdirSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import type { Plugin } from 'vite';
import manifest from '../package.json' with { type: 'json' };

const packages = fileURLToPath(new URL('../node_modules', import.meta.url));
const read = (file: string) => readFileSync(`${packages}/${file}`, 'utf8').replaceAll('\r', '');

/** Their package has no licence file. Sharp, which renders them, is under the same licence. */
const icons = () => `Material Design Icons

By Pictogrammers (https://github.com/Templarian/MaterialDesign). This application's pictures show
them in other colours and sizes. Licensed under the Apache License, Version 2.0:

${read('sharp/LICENSE')}`;

/** Writes the notices of the libraries, fonts and icons that players get into `licenses.txt`. */
export function licenses(): Plugin {
  return {
    name: 'licenses',
    generateBundle() {
      const names = new Set(Object.keys(manifest.dependencies));
      const notices: string[] = [];
      for (const name of names) {
        const { version, dependencies = {} } = JSON.parse(read(`${name}/package.json`));
        // The loop comes to these too.
        for (const needed of Object.keys(dependencies)) names.add(needed);
        const files = readdirSync(`${packages}/${name}`).filter((file) =>
          /^(licen[cs]e|notice|ofl)/i.test(file),
        );
        if (!files.length) {
          this.error(`${name} has no licence file: write its notice in build/licenses.ts`);
        }
        const texts = files.map((file) => read(`${name}/${file}`));
        notices.push([`${name} ${version}`, ...texts].join('\n\n'));
      }
      const line = `\n\n${'='.repeat(80)}\n\n`;
      const source = [...notices, icons()].map((notice) => notice.trim()).join(line);
      this.emitFile({ type: 'asset', fileName: 'licenses.txt', source: `${source}\n` });
    },
  };
}
