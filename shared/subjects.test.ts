import { readdirSync, readFileSync } from 'node:fs';
import { join, normalize, sep } from 'node:path';

const files = readdirSync(__dirname, { recursive: true, encoding: 'utf8' }).filter(
  (file) => /\.tsx?$/.test(file) && !/\.test\./.test(file),
);
const subjectOf = (file: string) => file.split(sep)[0];

/**
 * Imports between the folders of `shared/`: for each folder, the folders that it imports and a file with such an
 * import.
 */
const needs: Record<string, Record<string, string>> = {};
for (const file of files)
  for (const [, path] of readFileSync(join(__dirname, file), 'utf8').matchAll(
    /(?:from |import\()'(\.[^']+)'/g,
  )) {
    const needed = normalize(join(file, '..', path));
    if (needed.startsWith('..') || subjectOf(needed) === subjectOf(file)) continue;
    needs[subjectOf(file)] ??= {};
    needs[subjectOf(file)][subjectOf(needed)] = file;
  }

const whole = new Set<string>();

/** Returns the files whose imports form a cycle. Undefined if the last folder of `way` isn't part of a cycle. */
function ringFrom(way: string[]): string[] | undefined {
  const subject = way.at(-1) ?? '';
  const start = way.indexOf(subject);
  if (start < way.length - 1)
    return way.slice(start, -1).map((from, step) => needs[from][way[start + step + 1]]);
  if (whole.has(subject)) return undefined;
  for (const needed of Object.keys(needs[subject] ?? {})) {
    const ring = ringFrom([...way, needed]);
    if (ring) return ring;
  }
  whole.add(subject);
  return undefined;
}

test('the folders of shared/ have no circular imports', () => {
  const subjects = Object.keys(needs);
  expect(subjects.length).toBeGreaterThan(10);
  expect(subjects.map((subject) => ringFrom([subject])).find(Boolean)).toBeUndefined();
});
