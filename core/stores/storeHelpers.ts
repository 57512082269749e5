import { multiChangeState, type StateAdditions, Types } from './changeState';

/** Functions to read and change a store. Each action is created with these functions. */
export interface StoreAccess<State> {
  /** Calls `change` with the current state, and merges the returned fields into the state. */
  set: (change: (state: State) => Partial<State>) => void;
  get: () => State;
}

type Factories<State> = Record<string, (store: StoreAccess<State>) => unknown>;
type Methods<F> = { [Name in keyof F]: F[Name] extends (store: never) => infer Action ? Action : never };

/**
 * Creates the actions of a store. Each function in `factories` gets `store`, to read and change the state, and returns
 * the action of the same name.
 *
 * Example: `createMethods({ set, get }, { lockCard, stateChangeOf: stateChangeOf<CardState> })`
 */
export function createMethods<State, F extends Factories<State>>(
  store: StoreAccess<State>,
  factories: F,
): Methods<F> {
  const methods = Object.entries(factories).map(([name, factory]) => [name, factory(store)]);
  return Object.fromEntries(methods);
}

/** Returns copies of the changed arrays and objects. */
function copied<Changes extends object>(changes: Changes): Changes {
  const copies = Object.entries(changes).map(([key, value]) => [key, Types.mergeValue(value, undefined)]);
  return Object.fromEntries(copies) as Changes;
}

/**
 * Replaces fields of the state. Set `changedInPlace` if you have mutated arrays or objects of the state. The store then
 * saves copies of them, because components only render again for new objects.
 */
export const stateChangeOf =
  <State extends object>({ set }: Pick<StoreAccess<State>, 'set'>) =>
  (changes: Partial<State>, changedInPlace = false): void =>
    set(() => (changedInPlace ? copied(changes) : changes));

/** Changes the state: appends to arrays, merges objects and replaces all other values. */
export const multiStateChange =
  <State extends object>({ set }: Pick<StoreAccess<State>, 'set'>) =>
  (changes: StateAdditions<State>): void =>
    set((state) => multiChangeState(state, changes));
