import { createStore } from '../../core/stores/createStore';

interface OpenDashboard {
  /** Which sheet of the home for UPI-only customers is open. */
  modalState: 'HIDDEN' | 'CHOOSE_FLOW' | 'FEATURE_LOCKED';
  changeState(changes: Partial<Pick<OpenDashboard, 'modalState'>>): void;
}

export const useOpenDashboard = createStore<OpenDashboard>((set) => ({
  modalState: 'HIDDEN',
  changeState: (changes) => set(changes),
}));
