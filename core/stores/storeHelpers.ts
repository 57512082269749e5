import { multiChangeState, type StateAdditions, Types } from './changeState';

/** What a store's creator is given, and its actions' factories after it. */
export interface StoreAccess<State> {
  /** Merges what the function answers into the state. */
  set: (change: (state: State) => Partial<State>) => void;
  get: () => State;
}

type Factories<State> = Record<string, (store: StoreAccess<State>) => unknown>;
type Methods<F> = { [Name in keyof F]: F[Name] extends (store: never) => infer Action ? Action : never };

/** Makes a store's actions: `createMethods({ set, get }, { lockCard, stateChangeOf: stateChangeOf<CardState> })`. */
export function createMethods<State, F extends Factories<State>>(
  store: StoreAccess<State>,
  factories: F,
): Methods<F> {
  const methods = Object.entries(factories).map(([name, factory]) => [name, factory(store)]);
  return Object.fromEntries(methods);
}

/** The changes with a copy of each list and record among them. */
function copied<Changes extends object>(changes: Changes): Changes {
  const copies = Object.entries(changes).map(([key, value]) => [key, Types.mergeValue(value, undefined)]);
  return Object.fromEntries(copies) as Changes;
}

/**
 * Replaces fields of the state. `changedInPlace` is for values that the state holds already and that were
 * written into: copies are stored, so that the store's readers see the change.
 */
export const stateChangeOf =
  <State extends object>({ set }: Pick<StoreAccess<State>, 'set'>) =>
  (changes: Partial<State>, changedInPlace = false): void =>
    set(() => (changedInPlace ? copied(changes) : changes));

/** Appends to lists, merges into records, replaces everything else. */
export const multiStateChange =
  <State extends object>({ set }: Pick<StoreAccess<State>, 'set'>) =>
  (changes: StateAdditions<State>): void =>
    set((state) => multiChangeState(state, changes));
