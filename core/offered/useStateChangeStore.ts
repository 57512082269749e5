import { type StoreAccess, stateChangeOf } from '../stores/storeHelpers';

/** Adds the action `stateChangeOf` to a store that is combined from several slices. This slice must be the last one. */
export const useStateChangeStore = <State extends object>(
  set: StoreAccess<State>['set'],
  _get?: StoreAccess<State>['get'],
) => ({ stateChangeOf: stateChangeOf<State>({ set }) });
