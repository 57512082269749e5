import { createSessionStore } from '../../core/stores/createSessionStore';

/**
 * Names of the sheets whose code is only loaded when they open. To add a sheet, declare its name in the file that opens
 * the sheet: `declare module './lazySheets' { interface LazySheetNames { … } }`. Then add the sheet's code to
 * `app/LazySheets.tsx`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the files that open sheets fill it
export interface LazySheetNames {}

type LazySheetName = keyof LazySheetNames;

/** Names of the lazy sheets that have been opened. The app renders these sheets above all pages. */
export const useLazySheets = createSessionStore(() => ({ names: [] as readonly LazySheetName[] }));

/** Loads the code of a sheet, if necessary, and renders the sheet. The sheet itself decides if it is visible. */
export function openLazySheet(name: LazySheetName): void {
  const { names } = useLazySheets.getState();
  if (!names.includes(name)) useLazySheets.setState({ names: [...names, name] });
}

/** Removes a sheet whose code couldn't be loaded, so that the next call of `openLazySheet` loads the code again. */
export const closeLazySheet = (name: LazySheetName): void =>
  useLazySheets.setState(({ names }) => ({ names: names.filter((each) => each !== name) }));

interface Store<State> {
  subscribe(listener: (state: State) => void): unknown;
}

/**
 * Opens a lazy sheet when `isOpen` returns true for the state of `store`. The store can't import the sheet itself,
 * because the sheet imports the store.
 */
export function openLazySheetWhen<State>(
  name: LazySheetName,
  store: Store<State>,
  isOpen: (state: State) => boolean,
) {
  store.subscribe((state) => {
    if (isOpen(state)) openLazySheet(name);
  });
}
