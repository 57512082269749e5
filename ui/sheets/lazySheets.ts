import { createSessionStore } from '../../core/stores/createSessionStore';

/**
 * The names of all lazy sheets. The file that opens a sheet adds its name:
 * `declare module './lazySheets' { interface LazySheetNames { … } }`. `app/LazySheets.tsx` loads the code of each sheet.
 */
// biome-ignore lint/suspicious/noEmptyInterface: the files that open sheets fill it
export interface LazySheetNames {}

type LazySheetName = keyof LazySheetNames;

/** The sheets that have been opened. */
export const useLazySheets = createSessionStore(() => ({ names: [] as readonly LazySheetName[] }));

/** Has the sheet drawn, whose code loads now if it isn't there yet. It shows itself. */
export function openLazySheet(name: LazySheetName): void {
  const { names } = useLazySheets.getState();
  if (!names.includes(name)) useLazySheets.setState({ names: [...names, name] });
}

/** Its code couldn't be had: who asks for it next has it load again. */
export const closeLazySheet = (name: LazySheetName): void =>
  useLazySheets.setState(({ names }) => ({ names: names.filter((each) => each !== name) }));

interface Store<State> {
  subscribe(listener: (state: State) => void): unknown;
}

/** For the store that opens a sheet. It can't import the sheet, which draws what the store holds. */
export function openLazySheetWhen<State>(
  name: LazySheetName,
  store: Store<State>,
  isOpen: (state: State) => boolean,
) {
  store.subscribe((state) => {
    if (isOpen(state)) openLazySheet(name);
  });
}
