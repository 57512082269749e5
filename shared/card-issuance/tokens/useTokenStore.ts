import { EventLogger } from '../../../core/logging/EventLogger';
import type { CardNetwork } from '../../../core/records/PRODUCT_CONSTANTS';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import { CardDetailsList } from '../../card/details/CardDetailsList';
import { type ListedMerchant, TokenApiViewModel, type TokenPush } from './TokenApiViewModel';

const pageName = 'PageMerchantList';

interface TokenState {
  /** Of the customer's cards. */
  networks: readonly CardNetwork[];
  selectedNetwork: CardNetwork | null;
  isLoading: boolean;
  tokenMerchants: readonly ListedMerchant[];
  /** The merchants that are ticked, in the order of the ticks. */
  merchantIds: readonly string[];
  /** Through whom that network's merchants get the card. */
  provisioningProvider: string;
  /** What the customer is asked to confirm: the choice as it was at the press. */
  asked: TokenPush | null;
}

interface TokenActions {
  /** Starts over with the first network. False when the merchants can't be read. */
  enter(): Promise<boolean>;
  /** Answers that are on their way count for nothing any more. */
  leave(): void;
  getNetworkTokens(network: CardNetwork): Promise<boolean>;
  handleMerchantSelection(merchantId: string): void;
  /** All that don't have the card yet, or none. */
  handleAllSelection(isSelected: boolean): void;
}

const unsaved = (merchants: readonly ListedMerchant[]) =>
  merchants.filter(({ isTokenized }) => !isTokenized).map(({ merchantId }) => merchantId);

const noMerchants = { tokenMerchants: [], merchantIds: [], provisioningProvider: '' };

/** Merchants that come for another network, or for an earlier visit, are never offered for this one. */
let newest = 0;

/** Where the card is to be saved. */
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
