import { readdirSync, readFileSync } from 'node:fs';
import { join, normalize } from 'node:path';

const files = readdirSync(__dirname, { recursive: true, encoding: 'utf8' }).filter(
  (file) => /\.tsx?$/.test(file) && !/\.test\./.test(file),
);
const subjectOf = (file: string) => file.split('/')[0];

test('no two subjects need each other', () => {
  const needs = new Set<string>();
  for (const file of files)
    for (const [, path] of readFileSync(join(__dirname, file), 'utf8').matchAll(/from '(\.[^']+)'/g)) {
      const needed = normalize(join(file, '..', path));
      if (!needed.startsWith('..') && subjectOf(needed) !== subjectOf(file))
        needs.add(`${subjectOf(file)} ${subjectOf(needed)}`);
    }
  const both = [...needs].filter((pair) => needs.has(pair.split(' ').reverse().join(' ')));
  expect(both).toEqual([]);
  expect(needs.size).toBeGreaterThan(10);
});
