import { createSessionStore } from '../../core/stores/createSessionStore';

/** The sheets over all pages that were asked for, by their names in the app's table. */
export const useLazySheets = createSessionStore(() => ({ names: [] as readonly string[] }));

/** Has the sheet drawn, whose code loads now if it isn't there yet. It shows itself. */
export function openLazySheet(name: string): void {
  const { names } = useLazySheets.getState();
  if (!names.includes(name)) useLazySheets.setState({ names: [...names, name] });
}

/** Its code couldn't be had: who asks for it next has it load again. */
export const closeLazySheet = (name: string): void =>
  useLazySheets.setState(({ names }) => ({ names: names.filter((each) => each !== name) }));

interface Store<State> {
  subscribe(listener: (state: State) => void): unknown;
}

/** For the store that opens a sheet. It can't import the sheet, which draws what the store holds. */
export function openLazySheetWhen<State>(
  name: string,
  store: Store<State>,
  isOpen: (state: State) => boolean,
) {
  store.subscribe((state) => {
    if (isOpen(state)) openLazySheet(name);
  });
}
