import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { createSessionStore } from '../../core/stores/createSessionStore';
import {
  createMethods,
  multiStateChange,
  type StoreAccess,
  stateChangeOf,
} from '../../core/stores/storeHelpers';
import { toast } from '../../platform/toast';
import type { CardDetails } from '../../shared/card/details/CardDetails';
import { CardDetailsList } from '../../shared/card/details/CardDetailsList';

interface WebRedirectionState {
  showCardDetails: boolean;
  /** True if the card number is readable, false if the CVV can be. The two are never readable at the same time. */
  showCardNumber: boolean;
  isCvvLoading: boolean;
  data: { cvv: string; cardNumber: string; expiryDate: string; link: string | null };
}

interface WebRedirectionActions {
  toggleCardDetails: () => Promise<void>;
  toggleCvvVisibility: () => Promise<void>;
  resetState: () => void;
  stateChange: ReturnType<typeof stateChangeOf<WebRedirectionState>>;
  multiChange: ReturnType<typeof multiStateChange<WebRedirectionState>>;
}

export const initialState: WebRedirectionState = {
  showCardDetails: false,
  showCardNumber: false,
  isCvvLoading: false,
  data: { cvv: 'XXX', cardNumber: 'XXXX - XXXX - XXXX - XXXX', expiryDate: 'XX/XX', link: null },
};

type Store = StoreAccess<WebRedirectionState>;

/**
 * Number of the current visit to a merchant's page. Responses of an earlier visit are ignored, because the next page
 * must not show them.
 */
let visit = 0;

async function primaryCard(): Promise<CardDetails> {
  const list = new CardDetailsList();
  const primary = list.getPrimaryCardDetails();
  if (!primary) throw new Error('There is no primary card');
  return list.getCard(primary.network);
}

const masked = async (card: CardDetails) => ({
  // The stored number is masked with "*" instead of "X".
  cardNumber: (await card.getCardNumber({ masked: true, maskingStr: 'X' })).replaceAll('*', 'X'),
  expiryDate: 'XX/XX',
});

/**
 * Returns the readable card number and expiry date. The number must be fetched first, because its response also
 * contains the expiry date.
 */
const full = async (card: CardDetails) => ({
  cardNumber: await card.getCardNumber({ masked: false }),
  expiryDate: card.getExpiryDateStr(),
});

const toggleCardDetails = (store: Store) => async () => {
  const own = visit;
  const isShown = store.get().showCardDetails;
  try {
    const details = await (isShown ? masked : full)(await primaryCard());
    if (visit !== own) return;
    multiStateChange(store)({
      showCardDetails: !isShown,
      showCardNumber: !isShown,
      data: { ...details, cvv: initialState.data.cvv },
    });
  } catch {
    // After an error, the visible details stay unchanged.
  }
};

const toggleCvvVisibility = (store: Store) => async () => {
  const own = visit;
  const change = multiStateChange(store);
  const card = await primaryCard();
  if (!store.get().showCardNumber) {
    const details = await full(card);
    if (visit === own) change({ showCardNumber: true, data: { ...details, cvv: initialState.data.cvv } });
    return;
  }

  const details = await masked(card);
  if (visit !== own) return;
  change({ isCvvLoading: true, showCardNumber: false, data: { ...details, cvv: '' } });
  try {
    const cvv = await card.getCvvNumber({ cardHolderToken: GLOBAL_DATA.cardHolderToken });
    if (visit !== own) return;
    // Masks the number again, because the customer may have requested it while the CVV was loading.
    change({ isCvvLoading: false, showCardNumber: false, data: { ...(await masked(card)), cvv } });
  } catch {
    if (visit !== own) return;
    toast.show('Unable to get CVV', 'long');
    change({ isCvvLoading: false });
  }
};

const resetState = (store: Store) => () => {
  visit += 1;
  store.set(() => initialState);
};

/** Stores the card details that the customer copies into a merchant's payment form. */
export const useWebRedirection = createSessionStore<WebRedirectionState & WebRedirectionActions>(
  (set, get) => ({
    ...initialState,
    ...createMethods(
      { set, get },
      {
        toggleCardDetails,
        toggleCvvVisibility,
        resetState,
        stateChange: stateChangeOf<WebRedirectionState>,
        multiChange: multiStateChange<WebRedirectionState>,
      },
    ),
  }),
);
