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
  /**
   * True while the card number is visible, false while the CVV is visible. They are never visible together. If
   * `showCardDetails` is false, both are hidden.
   */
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
 * Number of the current visit to a merchant's web page. Responses from an earlier visit are ignored, because they would
 * show the card details on the next merchant's page.
 */
let visit = 0;

async function primaryCard(): Promise<CardDetails> {
  const list = new CardDetailsList();
  const primary = list.getPrimaryCardDetails();
  if (!primary) throw new Error('There is no primary card');
  return list.getCard(primary.network);
}

const masked = async (card: CardDetails) => ({
  // The stored card number has "*" for hidden digits, but this page shows "X".
  cardNumber: (await card.getCardNumber({ masked: true, maskingStr: 'X' })).replaceAll('*', 'X'),
  expiryDate: 'XX/XX',
});

/**
 * Returns the full card number and the expiry date. The card number must be fetched first, because its response also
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
    // If the card details can't be loaded, the page keeps the details that are visible now.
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
    // Masks the card number again, because the customer may have made it visible while the CVV was loading.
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

/** Card details that are shown above a merchant's web page. The customer copies them into the payment form. */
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
