/** Separates the path of a copied module from the path of the lazy script that uses the copy: "a.ts?copy for b.ts". */
const COPY = '?copy for ';

const isLazy = ({ data }) => data.data.asyncType;
const isAsset = ({ output }) => output.some(({ type }) => type === 'js/module/asset');

/**
 * Gives each lazy script its own copy of the modules that it needs, except modules that are loaded at the start.
 * Otherwise, the bundler would put all modules that several lazy scripts share into one big script and load it at the
 * start. The copies do no harm, because the browser runs only the first copy of a module.
 */
function withCopies(entry, graph) {
  const modules = graph.dependencies;
  const importsOf = (path) => [...(modules.get(path)?.dependencies.values() ?? [])];
  const withImports = (first) => {
    const all = new Set([first]);
    // The loop also visits the items that are added to the set during the loop.
    for (const path of all)
      for (const each of importsOf(path))
        if (!isLazy(each) && modules.has(each.absolutePath)) all.add(each.absolutePath);
    return all;
  };

  const atStart = withImports(entry);
  // Doesn't copy images and fonts, because they are separate files whose names must not change.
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
    // Only web builds need copies of shared modules. Phone apps have no lazy scripts, and the development server sends
    // each script separately.
    if (!options.serializerOptions?.splitChunks) return serialize(entry, before, graph, options);
    const createModuleId = (path, ...context) => options.createModuleId(path.split(COPY)[0], ...context);
    return serialize(entry, before, withCopies(entry, graph), { ...options, createModuleId });
  };
};
