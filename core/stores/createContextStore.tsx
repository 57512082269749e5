import { Children, type Context, createContext, type ReactElement, type Reducer, useReducer } from 'react';
import { type ActionFactories, type BoundActions, createBoundActions } from './createBoundActions';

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
