import { createSessionStore } from '../../../core/stores/createSessionStore';
import { ManageItemUiState, type ManageUiState } from '../../../shared/card/manage/ManageItem';

interface ManageStore {
  /**
   * State of the tile that the customer has pressed. A sheet explains this state, for example that the feature is
   * locked. HIDDEN closes the sheet.
   */
  modalState: ManageUiState;
  changeState: (changes: { modalState: ManageUiState }) => void;
  reset: () => void;
}

const initialState = { modalState: ManageItemUiState.HIDDEN };

export const useManageStore = createSessionStore<ManageStore>((set) => ({
  ...initialState,
  changeState: (changes) => set(changes),
  reset: () => set(initialState),
}));
