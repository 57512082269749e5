import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

/**
 * Texts that only the sandbox contains. The first one is from `window.sandbox`, the second one from the simulated
 * phone, and the third one from the gallery.
 */
const texts = ['The sandbox answered', 'The phone refuses a push token', 'Lakshminarasimhan-Chattopadhyay'];

const people = readFileSync(new URL('../sandbox/people.ts', import.meta.url), 'utf8');
const addresses = people.match(/[\w.]+@example\.com/g) ?? [];

function tracesIn(folder, traces) {
  const files = readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((file) => file.isFile() && /\.(js|hbc)$/.test(file.name))
    .map((file) => join(file.parentPath, file.name));
  if (files.length === 0) throw new Error(`${folder} holds no code.`);
  return files.flatMap((file) => {
    const code = readFileSync(file);
    return traces.filter((trace) => code.includes(trace)).map((trace) => ({ file, trace }));
  });
}

/**
 * Throws if the release build contains code of the sandbox. Also throws if the sandbox build doesn't contain `texts`,
 * because searching the release for these texts would prove nothing then.
 */
export function expectNoSandboxIn(release, sandboxBuild) {
  const known = new Set(tracesIn(sandboxBuild, texts).map(({ trace }) => trace));
  const lost = texts.filter((text) => !known.has(text));
  if (lost.length > 0 || addresses.length === 0)
    throw new Error(
      `The sandbox has changed and can't be recognised any more by: ${lost.join(', ') || 'its people'}`,
    );
  const found = tracesIn(release, [...texts, ...addresses]);
  if (found.length > 0)
    throw new Error(
      found.map(({ file, trace }) => `${file} holds a part of the sandbox: "${trace}"`).join('\n'),
    );
}
