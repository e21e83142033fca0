import { readFileSync } from 'node:fs';
import react from '@vitejs/plugin-react';
import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { executablePath } from './build/chromium.ts';
import { licenses } from './build/licenses.ts';
import { pictures } from './build/pictures.ts';
import { shortLibraryNames, startChunks } from './build/start-chunks.ts';
import { tutorialPack } from './build/tutorial-pack.ts';

/** These replace values of the build's flavour, for example `API_URL=... npm run build`. */
const definitions = readFileSync(new URL('build/values.txt', import.meta.url), 'utf8')
  .trim()
  .split('\n')
  .map((key) => [key, process.env[key]]);

const flavor = process.env.FLAVOR || 'direct';
if (!['direct', 'market', 'dev', 'dev-market'].includes(flavor)) {
  throw new Error(`FLAVOR is direct, market, dev or dev-market, not "${flavor}"`);
}
definitions.push(['FLAVOR', flavor]);

/** On a busy machine every plug-in would be reported as slow. */
const checks = { bundlerTimings: false };

/** On a busy machine all that a test waits for comes late. */
const patience = {
  testTimeout: 600_000,
  hookTimeout: 600_000,
  expect: { poll: { timeout: 30_000 } },
};

// The tests run where local time is not UTC, in node and in the browsers that it starts.
if (process.env.VITEST) process.env.TZ = 'America/Sao_Paulo';

export default defineConfig({
  plugins: [react(), pictures(), tutorialPack(), licenses(), shortLibraryNames()],
  define: { 'import.meta.env.BUILD_DEFINITIONS': JSON.stringify(Object.fromEntries(definitions)) },
  // The keys of the measurement SDKs, from `.env`. build/app.sh names them too.
  envPrefix: ['APPSFLYER_', 'TIKTOK_', 'USERX_'],
  // Found late, a dependency would be bundled anew in the middle of a test run.
  optimizeDeps: {
    entries: ['index.html', 'kit.html', 'src/**/*.test.{ts,tsx}', 'src/test/setup.ts'],
    // Only workers import these.
    include: ['@zip.js/zip.js/lib/zip-core-custom.js', 'fzstd', 'hash-wasm', 'modern-tar'],
    // One module already, and only a worker imports it.
    exclude: ['@sqlite.org/sqlite-wasm'],
  },
  worker: { rolldownOptions: { checks } },
  build: {
    outDir: flavor === 'direct' ? 'dist/app' : `dist/${flavor}`,
    assetsDir: 'app',
    modulePreload: { polyfill: false },
    // About the 250 KB compressed that the first screen may take.
    chunkSizeWarningLimit: 800,
    // Names of classes are part of what logs and reports say.
    rolldownOptions: {
      // The mirror of the interface kit stays out of what players get.
      input: process.env.RELEASE ? ['index.html'] : ['index.html', 'kit.html'],
      output: { keepNames: true, codeSplitting: { groups: startChunks() } },
      checks,
      // Style sheets name pictures as they will be served.
      external: /^\/assets\//,
    },
  },
  test: {
    silent: 'passed-only',
    projects: [
      {
        extends: true,
        test: {
          name: 'app',
          isolate: false,
          include: ['src/**/*.test.{ts,tsx}'],
          setupFiles: ['src/test/setup.ts'],
          ...patience,
          browser: {
            enabled: true,
            headless: true,
            viewport: { width: 915, height: 412 },
            screenshotFailures: false,
            connectTimeout: 180_000,
            provider: playwright({ launchOptions: { executablePath } }),
            instances: [{ browser: 'chromium' }],
          },
        },
      },
      {
        test: {
          name: 'e2e',
          include: ['{e2e,build}/**/*.test.ts'],
          environment: 'node',
          // After the others, and few at once: each has a browser and a world of its own.
          sequence: { groupOrder: 1 },
          maxWorkers: 4,
          ...patience,
        },
      },
    ],
  },
});
