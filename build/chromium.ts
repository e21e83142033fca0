import { existsSync } from 'node:fs';

/** The headless shell comes first: without a browser's own windows it needs a third less work. */
export const executablePath =
  process.env.CHROMIUM_PATH ??
  ['/usr/bin/chromium-headless-shell', '/usr/bin/chromium'].find((path) => existsSync(path));
