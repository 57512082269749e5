/** Tells the copies of a module apart while the scripts are made. */
const COPY = '?copy for ';

const isLazy = ({ data }) => data.data.asyncType;
const isAsset = ({ output }) => output.some(({ type }) => type === 'js/module/asset');

/**
 * In a browser the bundler puts all that any two lazy scripts share into one that every page loads at its start: it
 * would grow with each screen of the app. Here a lazy script brings a copy of all that the start doesn't have, so the
 * start loads what it imports itself and nothing else. A page takes the first copy of a module and ignores the others.
 */
function withCopies(entry, graph) {
  const modules = graph.dependencies;
  const importsOf = (path) => [...(modules.get(path)?.dependencies.values() ?? [])];
  const withImports = (first) => {
    const all = new Set([first]);
    // A set's loop comes by what is added on the way.
    for (const path of all)
      for (const each of importsOf(path))
        if (!isLazy(each) && modules.has(each.absolutePath)) all.add(each.absolutePath);
    return all;
  };

  const atStart = withImports(entry);
  // Pictures and fonts are files, which need their own names.
  const isCopied = (path) => modules.has(path) && !atStart.has(path) && !isAsset(modules.get(path));
  const lazy = [...modules.keys()].flatMap(importsOf).filter(isLazy);
  const all = new Map(modules);
  for (const first of new Set(lazy.map((each) => each.absolutePath))) {
    const nameOf = (path) => (path !== first && isCopied(path) ? `${path}${COPY}${first}` : path);
    const toCopy = (each) => (isLazy(each) ? each : { ...each, absolutePath: nameOf(each.absolutePath) });
    for (const path of [...withImports(first)].filter(isCopied)) {
      const module = modules.get(path);
      const dependencies = new Map([...module.dependencies].map(([key, each]) => [key, toCopy(each)]));
      all.set(nameOf(path), { ...module, path: nameOf(path), dependencies });
    }
  }
  return { ...graph, dependencies: all };
}

module.exports = function wholeScripts(serialize) {
  return (entry, before, graph, options) => {
    // A phone has the whole app, and a developer's browser asks for each script anew.
    if (!options.serializerOptions?.splitChunks) return serialize(entry, before, graph, options);
    const createModuleId = (path, ...context) => options.createModuleId(path.split(COPY)[0], ...context);
    return serialize(entry, before, withCopies(entry, graph), { ...options, createModuleId });
  };
};
