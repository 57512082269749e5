import { type StoreAccess, stateChangeOf } from '../stores/storeHelpers';

/** Slice that adds the action `stateChangeOf` to a store. If a store combines several slices, add this slice last. */
export const useStateChangeStore = <State extends object>(
  set: StoreAccess<State>['set'],
  _get?: StoreAccess<State>['get'],
) => ({ stateChangeOf: stateChangeOf<State>({ set }) });
