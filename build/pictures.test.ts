import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from 'vite';
import { expect, onTestFinished, test } from 'vitest';
import { pictures } from './pictures.ts';

test('a picture that nobody has drawn stops the build', async () => {
  const root = await mkdtemp(join(tmpdir(), 'pictures-'));
  onTestFinished(() => rm(root, { recursive: true }));
  await writeFile(join(root, 'index.html'), '<script type="module" src="/src/main.ts"></script>');
  await mkdir(join(root, 'src'));
  await writeFile(join(root, 'src/main.ts'), `document.title = 'assets/images/moon.webp';`);

  await expect(
    build({ root, configFile: false, logLevel: 'silent', plugins: [pictures()] }),
  ).rejects.toThrow('src/main.ts shows assets/images/moon.webp');
});
