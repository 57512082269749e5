import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { join, posix } from 'node:path';

const root = join(__dirname, '..');
const listed = execFileSync('git', ['ls-files', '-co', '--exclude-standard', '*.ts', '*.tsx', '*.js'], {
  cwd: root,
  encoding: 'utf8',
});
const files = listed.split('\n').filter((file) => file && existsSync(join(root, file)));
const textOf = new Map(files.map((file) => [file, readFileSync(join(root, file), 'utf8')]));

/** Returns the files to which an import path can resolve. There can be two: one for phones and one for browsers. */
const modulesAt = (path: string) =>
  ['', '.ts', '.tsx', '.web.ts', '.web.tsx']
    .map((ending) => path + ending)
    .filter((file) => textOf.has(file));

const ALL = '*';

/** Returns the names that other files import from each file. "*" means that the whole module is imported. */
function usesOf(): Map<string, Set<string>> {
  const uses = new Map(files.map((file) => [file, new Set<string>()]));
  const imports =
    /(?:import|export)\s+(?:type\s+)?([^'"();]*?)\s*from\s*'(\.[^']+)'|(?:import|require|requireActual|mock)\(\s*'(\.[^']+)'/g;
  for (const [file, text] of textOf)
    for (const [, names = ALL, from, whole] of text.matchAll(imports))
      for (const module of modulesAt(posix.join(file, '..', from ?? whole)))
        for (const name of names.match(/\w+|\*/g) ?? []) uses.get(module)?.add(name);
  return uses;
}

test('the app’s source code contains no unused exports', () => {
  const uses = usesOf();
  const unused = files
    .filter((file) => !/\/offered\/|^(e2e|app)\/|\.d\.ts$/.test(file))
    .flatMap((file) => {
      const used = uses.get(file);
      if (used?.has(ALL)) return [];
      const exported = (textOf.get(file) ?? '').matchAll(
        /^export (?:async )?(?:abstract )?(?:function\*?|const|let|class|interface|type|enum) (\w+)/gm,
      );
      return [...exported].flatMap(([, name]) => (used?.has(name) ? [] : `${file}: ${name}`));
    });
  expect(unused).toEqual([]);
});
