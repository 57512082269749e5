import { createStore } from '../../../../core/stores/createStore';
import { noTransaction } from '../service/Transaction';
import type { SwipeToPayStore } from './SwipeToPayState';
import { beginStep } from './steps';
import { useControlStore } from './useControlStore';
import { closedSheet, useModalStore } from './useModalStore';
import { useTransactionStore } from './useTransactionStore';

/** The sheet in which the customer approves a purchase: its step, the purchase, and what leads on. */
export const useSwipeToPay = createStore<SwipeToPayStore>((set, get) => ({
  ...useModalStore({ set, get }),
  ...useTransactionStore({ set, get }),
  ...useControlStore({ set, get }),
  clean() {
    // What is still on its way belongs to nobody any more.
    beginStep();
    set({ ...closedSheet(), transactionData: noTransaction() });
  },
}));

/** The sheet leaves with what it shows; `clean` follows when it is gone. Decides nothing: the purchase goes on waiting. */
export function hideSheet(): void {
  beginStep();
  useSwipeToPay.setState({ isVisible: false });
}
