import {
  Children,
  type Context,
  createContext,
  type Dispatch,
  type ReactElement,
  type Reducer,
  useReducer,
} from 'react';
import { type ScreenNavigation, useNavigation } from '../navigation/useNavigation';

// Stores that only a part of the screen tree needs. They use a reducer and React context.

export const ACTION_TYPES = {
  SHOW_SESSION_EXPIRED: 'SHOW_SESSION_EXPIRED',
  TOGGLE_ERROR: 'TOGGLE_ERROR',
  TOGGLE_LOADING: 'TOGGLE_LOADING',
  CHANGE_STATE: 'CHANGE_STATE',
  MULTI_CHANGE_STATE: 'MULTI_CHANGE_STATE',
  TOGGLE_MODAL: 'TOGGLE_MODAL',
  GET_DATA: 'GET_DATA',
} as const;

/**
 * Changes to merge into the state. Example: `{ stateOf: 'filter', stateToChange: { to: 'July' } }` only changes `to` in
 * the state's object `filter`.
 */
type StateChange<State> =
  | { stateOf?: undefined; stateToChange: Partial<State> }
  | { [Key in keyof State]-?: { stateOf: Key; stateToChange: Partial<State[Key]> } }[keyof State];

export function changeState<State extends object>(state: State, change: StateChange<State>): State {
  if (change.stateOf === undefined) return { ...state, ...change.stateToChange };
  return { ...state, [change.stateOf]: { ...state[change.stateOf], ...change.stateToChange } };
}

type ActionFactories<State, Action, Extra extends unknown[] = []> = Record<
  string,
  (dispatch: Dispatch<Action>, navigation: ScreenNavigation, state: State, ...extra: Extra) => unknown
>;

type BoundActions<F> = {
  [Name in keyof F]: F[Name] extends (...args: never) => infer Bound ? Bound : never;
};

/**
 * Returns the actions, bound to the current state. Call this function on every render, because it uses the hook
 * `useNavigation`.
 */
export function createBoundActions<
  State,
  Action,
  Extra extends unknown[],
  F extends ActionFactories<State, Action, Extra>,
>(actions: F, dispatch: Dispatch<Action>, state: State, ...extra: Extra): BoundActions<F> {
  // biome-ignore lint/correctness/useHookAtTopLevel: the `Provider` calls this function on every render, like a hook.
  const navigation = useNavigation();
  const bound = Object.entries(actions).map(([name, create]) => [
    name,
    create(dispatch, navigation, state, ...extra),
  ]);
  return Object.fromEntries(bound);
}

/**
 * Creates a context store. The state lives as long as the `Provider` is mounted. Read state and actions with
 * `useContext(Context)`.
 */
export function createContextStore<State, Action, F extends ActionFactories<State, Action>>(
  reducer: Reducer<State, Action>,
  actions: F,
  initialState: State,
) {
  type Store = { state: State } & BoundActions<F>;
  // This cast is safe, because the context is only read inside the `Provider`.
  const StoreContext = createContext(undefined) as unknown as Context<Store>;

  function Provider({ children }: { children: ReactElement }) {
    const [state, dispatch] = useReducer(reducer, initialState);
    const store = { state, ...createBoundActions(actions, dispatch, state) };
    return <StoreContext.Provider value={store}>{Children.only(children)}</StoreContext.Provider>;
  }

  return { Context: StoreContext, Provider };
}
