import { EventLogger } from '../../../core/logging/EventLogger';
import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { CardDetailsList } from '../../card/details/CardDetailsList';
import { type ListedMerchant, TokenApiViewModel, type TokenPush } from './TokenApiViewModel';

const pageName = 'PageMerchantList';

interface TokenState {
  networks: readonly CardNetwork[];
  selectedNetwork: CardNetwork | null;
  isLoading: boolean;
  tokenMerchants: readonly ListedMerchant[];
  /** Ids of the selected merchants, in the order of selection. */
  merchantIds: readonly string[];
  /** Provider that tokenizes the card for the merchants. Each card network has its own provider. */
  provisioningProvider: string;
  /**
   * Selected merchants that the customer must confirm. This is a copy, so that later changes of the selection don't
   * affect it.
   */
  asked: TokenPush | null;
}

interface TokenActions {
  /**
   * Selects a card network and loads its merchants. RuPay is only selected if the customer has no other card. Returns
   * false if the merchants can't be loaded.
   */
  enter(): Promise<boolean>;
  /** Resets the store. Responses of pending requests are ignored afterwards. */
  leave(): void;
  getNetworkTokens(network: CardNetwork): Promise<boolean>;
  handleMerchantSelection(merchantId: string): void;
  /** If `isSelected` is true, selects all merchants that haven't saved the card yet. Otherwise clears the selection. */
  handleAllSelection(isSelected: boolean): void;
}

const unsaved = (merchants: readonly ListedMerchant[]) =>
  merchants.filter(({ isTokenized }) => !isTokenized).map(({ merchantId }) => merchantId);

const noMerchants = { tokenMerchants: [], merchantIds: [], provisioningProvider: '' };

/**
 * Number of the latest request. Responses to earlier requests are ignored, because the customer may have selected
 * another card network since.
 */
let newest = 0;

/** Store of the page on which the customer selects the merchants that may save the card. */
export const useTokenStore = createSessionStore<TokenState & TokenActions>((set, get) => ({
  networks: [],
  selectedNetwork: null,
  isLoading: false,
  ...noMerchants,
  asked: null,

  async enter() {
    const networks = new CardDetailsList().getAllCardsNetworkList();
    const first = networks.find((network) => network !== 'RUPAY') ?? networks[0];
    set({ networks });
    return first ? get().getNetworkTokens(first) : true;
  },

  leave() {
    newest += 1;
    set({ selectedNetwork: null, isLoading: false, ...noMerchants, asked: null });
  },

  async getNetworkTokens(selectedNetwork) {
    const own = ++newest;
    set({ selectedNetwork, isLoading: true, ...noMerchants });
    const log = (status: string) =>
      EventLogger.actionEvent({ action: 'get_listed_api_succesfull', pageName, status });
    try {
      const { merchants, provisioningProvider } = await TokenApiViewModel.getNetworkTokens(selectedNetwork);
      if (own !== newest) return true;
      set({
        isLoading: false,
        tokenMerchants: merchants,
        provisioningProvider,
        merchantIds: unsaved(merchants),
      });
      EventLogger.actionEvent({
        action: 'merchant_token_list',
        pageName,
        merchantListCount: merchants.length,
      });
      log('success');
      return true;
    } catch {
      if (own !== newest) return true;
      set({ isLoading: false });
      log('failed');
      return false;
    }
  },

  handleMerchantSelection: (merchantId) =>
    set(({ merchantIds }) => ({
      merchantIds: merchantIds.includes(merchantId)
        ? merchantIds.filter((each) => each !== merchantId)
        : [...merchantIds, merchantId],
    })),

  handleAllSelection: (isSelected) =>
    set(({ tokenMerchants }) => ({ merchantIds: isSelected ? unsaved(tokenMerchants) : [] })),
}));
