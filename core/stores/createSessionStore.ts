import { create, type StateCreator } from 'zustand';
import { onSessionEnd } from '../session/endSession';

/** Creates a global store that is reset when the session ends. */
export function createSessionStore<State>(creator: StateCreator<State>) {
  const useStore = create<State>()(creator);
  onSessionEnd(() => useStore.setState(useStore.getInitialState(), true));
  return useStore;
}
