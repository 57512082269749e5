import { create, type StateCreator } from 'zustand';
import { onSessionEnd } from '../session/endSession';

/** A store for the whole app, which starts anew when the session ends. */
export function createSessionStore<State>(creator: StateCreator<State>) {
  const useStore = create<State>()(creator);
  onSessionEnd(() => useStore.setState(useStore.getInitialState(), true));
  return useStore;
}
