import { readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';

/**
 * Maximum size of the scripts that a browser loads before it shows anything. An empty app has 870,000 bytes. Each page
 * of the app adds about 120 bytes, for its name and the name of its script.
 */
const MAX_BYTES = 1_250_000;

export function expectSmallStart(release) {
  const page = readFileSync(join(release, 'index.html'), 'utf8');
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, path]) => join(release, path));
  const size = scripts.reduce((sum, script) => sum + statSync(script).size, 0);
  if (scripts.length === 0) throw new Error(`${release}/index.html loads no script`);
  if (size > MAX_BYTES)
    throw new Error(
      `The start loads ${size} bytes of scripts, and ${MAX_BYTES} are the most: a file that it imports, itself or through others, has become large. What is needed only later is loaded with import().`,
    );
}
