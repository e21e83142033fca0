import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

const folder = fileURLToPath(new URL('../features', import.meta.url));

/** The file of this name of every feature that has one, in the order of the alphabet. */
export const featureFiles = (name: string): string[] =>
  readdirSync(folder)
    .sort()
    .map((feature) => join(folder, feature, name))
    .filter((file) => existsSync(file));
