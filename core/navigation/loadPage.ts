import type { RouteName, ScreenLoader } from './Routes';

type Loaders = Readonly<Record<string, ScreenLoader>>;
let loaders: Loaders = {};

/** The route table tells how the code of each page loads. */
export function setPageLoaders(table: Loaders): void {
  loaders = table;
}

/** Has the code of a page at hand that will probably open next: while an answer is awaited there is time for it. */
export function loadPage(name: RouteName): void {
  loaders[name]?.().catch(() => {});
}
