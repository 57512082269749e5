import { createStore } from '../../core/stores/createStore';

/** The sheets over all pages that were asked for, by their names in the app's table. */
export const useNeededSheets = createStore(() => ({ names: [] as readonly string[] }));

/** Has the sheet drawn, whose code loads now if it isn't there yet. It shows itself. */
export function needSheet(name: string): void {
  const { names } = useNeededSheets.getState();
  if (!names.includes(name)) useNeededSheets.setState({ names: [...names, name] });
}

/** Its code couldn't be had: who asks for it next has it load again. */
export const forgetSheet = (name: string): void =>
  useNeededSheets.setState(({ names }) => ({ names: names.filter((each) => each !== name) }));

interface Store<State> {
  subscribe(listener: (state: State) => void): unknown;
}

/** For the store that opens a sheet. It can't import the sheet, which draws what the store holds. */
export function needSheetWhen<State>(name: string, store: Store<State>, isOpen: (state: State) => boolean) {
  store.subscribe((state) => {
    if (isOpen(state)) needSheet(name);
  });
}
