import { execFile } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { promisify } from 'node:util';

function onPath() {
  const names = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome', 'chrome'];
  for (const folder of (process.env.PATH ?? '').split(delimiter)) {
    for (const name of names) {
      try {
        accessSync(join(folder, name), constants.X_OK);
        return join(folder, name);
      } catch {
        // This folder doesn't contain the program, so the loop continues with the next folder.
      }
    }
  }
}

const apt = (...options) =>
  promisify(execFile)('apt-get', options, { env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } });

/**
 * Returns the path of Chromium for the end-to-end tests. Uses the environment variable CHROMIUM, or else a browser on
 * the PATH. If neither exists and the script runs as root, installs Debian's package.
 */
export async function chromium() {
  const { CHROMIUM } = process.env;
  if (CHROMIUM) {
    if (existsSync(CHROMIUM)) return CHROMIUM;
    throw new Error(`CHROMIUM names ${CHROMIUM}, which is not there.`);
  }
  const found = onPath();
  if (found) return found;
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    await apt('update')
      .then(() => apt('install', '-y', '--no-install-recommends', 'chromium'))
      .catch(() => {});
  }
  const installed = onPath();
  if (installed) return installed;
  throw new Error(
    'Chromium is missing: install it (Debian: apt-get install chromium) or set CHROMIUM to its path.',
  );
}
