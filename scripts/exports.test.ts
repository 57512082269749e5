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

/** Returns the folder of a feature, such as "features/loans". Undefined if the path is outside `features/`. */
const featureAt = (path: string) => path.match(/^features\/[^/]+/)?.[0];

test('features don’t import each other', () => {
  const wrongImports: string[] = [];
  for (const [file, text] of textOf) {
    const feature = featureAt(file);
    if (!feature || file.includes('.test.')) continue;
    // Searches for relative paths instead of imports, because there are many ways to import a file.
    for (const [, path] of text.matchAll(/'(\.\.?\/[^']+)'/g)) {
      const imported = featureAt(posix.join(file, '..', path));
      if (imported && imported !== feature) wrongImports.push(`${file} imports ${path}`);
    }
  }
  const message = "Features don't import each other. Move code that two features need to shared/.";
  if (wrongImports.length > 0) throw new Error([message, ...wrongImports].join('\n'));
});
