import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { patchPackages } from './patchPackages.mjs';

const packagesIn = (file) =>
  JSON.parse(readFileSync(new URL(`../${file}`, import.meta.url), 'utf8')).packages;

/** Whether every package of the lock file is there in its version. Optional ones may be for other machines. */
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

/** Runs with nothing but Node: it installs the packages when some are missing or older than the lock file says. */
export function installMissing() {
  // They may have been installed before a change came to be.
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
