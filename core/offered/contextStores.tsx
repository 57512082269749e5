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

// Stores that live as long as a part of the screen tree, and change by a reducer.

/** What every context store's reducer knows; a store adds its own. */
export const ACTION_TYPES = {
  SHOW_SESSION_EXPIRED: 'SHOW_SESSION_EXPIRED',
  TOGGLE_ERROR: 'TOGGLE_ERROR',
  TOGGLE_LOADING: 'TOGGLE_LOADING',
  CHANGE_STATE: 'CHANGE_STATE',
  MULTI_CHANGE_STATE: 'MULTI_CHANGE_STATE',
  TOGGLE_MODAL: 'TOGGLE_MODAL',
  GET_DATA: 'GET_DATA',
} as const;

/** Fields to lay over the state or, with `stateOf`, over that record in it. */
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

/** A hook, whatever its name says: call it on every draw, for the actions see the state of that draw. */
export function createBoundActions<
  State,
  Action,
  Extra extends unknown[],
  F extends ActionFactories<State, Action, Extra>,
>(actions: F, dispatch: Dispatch<Action>, state: State, ...extra: Extra): BoundActions<F> {
  const navigation = useNavigation();
  const bound = Object.entries(actions).map(([name, create]) => [
    name,
    create(dispatch, navigation, state, ...extra),
  ]);
  return Object.fromEntries(bound);
}

/** State and actions that live as long as the `Provider` around a tree of screens, read through `Context`. */
export function createContextStore<State, Action, F extends ActionFactories<State, Action>>(
  reducer: Reducer<State, Action>,
  actions: F,
  initialState: State,
) {
  type Store = { state: State } & BoundActions<F>;
  // Only what the Provider holds can read the store, so its readers need not ask whether it is there.
  const StoreContext = createContext(undefined) as unknown as Context<Store>;

  function Provider({ children }: { children: ReactElement }) {
    const [state, dispatch] = useReducer(reducer, initialState);
    const store = { state, ...createBoundActions(actions, dispatch, state) };
    return <StoreContext.Provider value={store}>{Children.only(children)}</StoreContext.Provider>;
  }

  return { Context: StoreContext, Provider };
}
