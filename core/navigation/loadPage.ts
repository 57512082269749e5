import type { RouteName, ScreenLoader } from './Routes';

type Loaders = Readonly<Record<string, ScreenLoader>>;
let loaders: Loaders = {};

export function setPageLoaders(table: Loaders): void {
  loaders = table;
}

/** Preloads the code of a page that will probably open next, for example while a request is running. */
export function loadPage(name: RouteName): void {
  loaders[name]?.().catch(() => {});
}
