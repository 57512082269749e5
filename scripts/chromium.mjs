import { execFile } from 'node:child_process';
import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { promisify } from 'node:util';

const names = ['chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome', 'chrome'];
const ending = process.platform === 'win32' ? '.exe' : '';

/** Paths where macOS and Windows install the browser. These folders aren't on the PATH. */
const usualPaths = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  ...['PROGRAMFILES', 'PROGRAMFILES(X86)', 'LOCALAPPDATA']
    .filter((name) => process.env[name])
    .map((name) => join(process.env[name], 'Google/Chrome/Application/chrome.exe')),
];

function canRun(path) {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

function findInstalled() {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const onPath = folders.flatMap((folder) => names.map((name) => join(folder, name + ending)));
  return [...onPath, ...usualPaths].find(canRun);
}

const apt = (...options) =>
  promisify(execFile)('apt-get', options, { env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } });

/**
 * Returns the path of Chromium for the end-to-end tests. Uses the environment variable CHROMIUM, or else an installed
 * Chromium or Chrome. If neither exists and the script runs as root, installs Debian's package.
 */
export async function chromium() {
  const { CHROMIUM } = process.env;
  if (CHROMIUM) {
    if (existsSync(CHROMIUM)) return CHROMIUM;
    throw new Error(`CHROMIUM names ${CHROMIUM}, which is not there.`);
  }
  const found = findInstalled();
  if (found) return found;
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    await apt('update')
      .then(() => apt('install', '-y', '--no-install-recommends', 'chromium'))
      .catch(() => {});
  }
  const installed = findInstalled();
  if (installed) return installed;
  throw new Error(
    'Chromium is missing: install Chrome or Chromium (Debian: apt-get install chromium), or set CHROMIUM to its path.',
  );
}
