import type { Dispatch } from 'react';
import { type ScreenNavigation, useNavigation } from '../navigation/useNavigation';

export type ActionFactories<State, Action, Extra extends unknown[] = []> = Record<
  string,
  (dispatch: Dispatch<Action>, navigation: ScreenNavigation, state: State, ...extra: Extra) => unknown
>;

export type BoundActions<F> = {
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
