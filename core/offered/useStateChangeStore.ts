import { type StoreAccess, stateChangeOf } from '../stores/storeHelpers';

/** The slice that gives a store combined of several slices its `stateChangeOf`; it comes last. */
export const useStateChangeStore = <State extends object>(
  set: StoreAccess<State>['set'],
  _get?: StoreAccess<State>['get'],
) => ({ stateChangeOf: stateChangeOf<State>({ set }) });
