/** What fewer scripts than this need travels with each of them. */
const MANY = 20;

const isLazy = ({ data }) => data.data.asyncType;

/**
 * In a browser the bundler puts all that any two screens share into one script, which every page loads at its
 * start: it would grow with each area of the app. This leaves there what many screens share. A page takes the
 * first definition of a module and ignores the others, so a module may come with several scripts.
 */
module.exports = function spreadCommon(bundle, graph, idOf) {
  const scripts = bundle.artifacts?.filter(({ type }) => type === 'js') ?? [];
  const common = scripts.find(({ originFilename }) => originFilename.endsWith('__common.js'));
  if (!common) return bundle;

  const pathOfId = new Map(common.metadata.modulePaths.map((path) => [idOf(path), path]));
  const codeOf = new Map();
  const rest = [];
  for (const code of common.source.split(/\n(?=__d\()/)) {
    const path = pathOfId.get(Number(code.match(/.*\},(\d+),[[{]/s)?.[1]));
    if (path) codeOf.set(path, code);
    else rest.push(code);
  }

  const importsOf = (path) => [...(graph.dependencies.get(path)?.dependencies.values() ?? [])];
  const withImports = (paths) => {
    const all = new Set(paths);
    // A set's loop comes by what is added on the way.
    for (const path of all)
      for (const each of importsOf(path)) if (!isLazy(each) && each.absolutePath) all.add(each.absolutePath);
    return all;
  };

  const users = new Map([...codeOf.keys()].map((path) => [path, []]));
  for (const script of scripts.filter(({ metadata }) => metadata.isAsync))
    for (const path of withImports(script.metadata.modulePaths)) users.get(path)?.push(script);

  // What is loaded by `import()` and yet lies here has no script of its own to come with.
  const loadedLater = [...graph.dependencies.keys()].flatMap(importsOf).filter(isLazy);
  const staying = withImports(
    loadedLater.map((each) => each.absolutePath).filter((path) => codeOf.has(path)),
  );

  for (const [path, code] of codeOf) {
    const own = users.get(path);
    if (staying.has(path) || own.length >= MANY) rest.push(code);
    else for (const script of own) script.source = `${code}\n${script.source}`;
  }
  common.source = rest.join('\n');
  return bundle;
};
