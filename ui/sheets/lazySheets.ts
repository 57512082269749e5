import { createSessionStore } from '../../core/stores/createSessionStore';

/**
 * The names of all lazy sheets. The file that opens a sheet adds its name:
 * `declare module './lazySheets' { interface LazySheetNames { … } }`. `app/LazySheets.tsx` loads the code of each sheet.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the files that open sheets fill it
export interface LazySheetNames {}

type LazySheetName = keyof LazySheetNames;

/** Names of the sheets that have been opened. The app renders these sheets above all pages. */
export const useLazySheets = createSessionStore(() => ({ names: [] as readonly LazySheetName[] }));

/** Renders a sheet after loading its code if necessary. The sheet itself decides whether it is visible. */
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
 * Opens a sheet when `isOpen` returns true for its store. The store can't import the sheet, because the sheet imports
 * the store.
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
