import type { RouteName, ScreenLoader } from './Routes';

type Loaders = Readonly<Record<string, ScreenLoader>>;
let loaders: Loaders = {};

/** The route table tells how the code of each page loads. */
export function setPageLoaders(table: Loaders): void {
  loaders = table;
}

/** Whether there is more than the page that says "not built yet": nobody shall pay for that. */
export const isBuilt = (name: RouteName): boolean => Object.hasOwn(loaders, name);

/** Has the code of a page at hand that will probably open next: while an answer is awaited there is time for it. */
export function loadPage(name: RouteName): void {
  loaders[name]?.().catch(() => {});
}
