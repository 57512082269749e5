import type { CardNetwork } from '../../core/records/PRODUCT_CONSTANTS';
import { createStore } from '../../core/stores/createStore';

interface CardControlsStore {
  cardControlsUiData: { selectedNetwork: CardNetwork | null };
  setSelectedCardNetwork: (network: CardNetwork) => void;
  /** Takes over how each card stands. */
  getAllCardStatus: () => void;
  /** Reads what the selected card may do. */
  getTransactionLevelControls: () => Promise<void>;
  /** Opens the sheet that switches a control on or off. */
  onControlPress: (control: { id: string; type: string; state: string }) => void;
}

/** The card that the customer looks at, by its network, for all screens that show one card of several. */
export const useCardControls = createStore<CardControlsStore>((set) => ({
  cardControlsUiData: { selectedNetwork: null },
  setSelectedCardNetwork: (selectedNetwork) =>
    set((state) => ({ cardControlsUiData: { ...state.cardControlsUiData, selectedNetwork } })),
  getAllCardStatus: () => {},
  getTransactionLevelControls: async () => {},
  onControlPress: () => {},
}));
