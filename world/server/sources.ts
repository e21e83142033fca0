/*
 * Runs Vite without a port of its own: requests come through its middlewares, hot updates share
 * the given server, and `editPage` gets the HTML after Vite's own changes.
 */
import type { Server } from 'node:http';
import { fileURLToPath } from 'node:url';

/** Vite's development server, as a part of the world's. */
export async function serveSources(server: Server, editPage: (html: string) => string) {
  const { createServer } = await import('vite');
  return createServer({
    root: fileURLToPath(new URL('../..', import.meta.url)),
    appType: 'mpa',
    logLevel: 'warn',
    server: { middlewareMode: true, hmr: { server } },
    plugins: [{ name: 'world', transformIndexHtml: { order: 'post', handler: editPage } }],
  });
}
