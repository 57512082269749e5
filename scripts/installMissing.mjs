import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { patchPackages } from './patchPackages.mjs';

const packagesIn = (file) =>
  JSON.parse(readFileSync(new URL(`../${file}`, import.meta.url), 'utf8')).packages;

/**
 * Returns true if all packages in the lock file are installed in the right version. Optional packages are ignored,
 * because they may be for other operating systems.
 */
function isComplete() {
  try {
    const installed = packagesIn('node_modules/.package-lock.json');
    return Object.entries(packagesIn('package-lock.json')).every(
      ([path, { version, optional }]) => path === '' || optional || installed[path]?.version === version,
    );
  } catch {
    return false;
  }
}

/**
 * Installs the packages if some are missing or outdated. This file can import only Node's own modules, because it runs
 * before the packages are installed.
 */
export function installMissing() {
  // The patches are applied even if all packages are installed, because a patch may be newer than the installation.
  if (isComplete()) return patchPackages();
  console.log('Installing packages …');
  const { status } = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: new URL('..', import.meta.url),
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) {
    console.error('The packages could not be installed; see the lines above.');
    process.exit(1);
  }
}
