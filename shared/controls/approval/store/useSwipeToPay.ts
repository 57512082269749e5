import { onSessionEnd } from '../../../../core/session/endSession';
import { createSessionStore } from '../../../../core/stores/createSessionStore';
import { toast } from '../../../../platform/toast';
import { returnApprovalRequest } from '../service/approvalRequests';
import { modalTypes } from '../service/swipeToPayEnums';
import { noTransaction } from '../service/Transaction';
import { lockAgain } from './cardLock';
import { controlSlice } from './controlSlice';
import { closedSheet, modalSlice } from './modalSlice';
import type { SwipeToPayStore } from './SwipeToPayState';
import { beginStep } from './steps';
import { transactionSlice } from './transactionSlice';

// Registered before the store, which the end of the session empties.
onSessionEnd(() => {
  const { isVisible, modalType, data } = useSwipeToPay.getState();
  const isOver = modalType === modalTypes.TRANSACTION_STATUS || data.LOADER.isFinal;
  const isPurchase = modalType !== modalTypes.TOKEN_AUTH;
  // A purchase that nobody has decided on is asked about again after the sign-in.
  if (isVisible && isPurchase && !isOver) returnApprovalRequest();
});

/** The sheet in which the customer approves a purchase: its step, the purchase, and what leads on. */
export const useSwipeToPay = createSessionStore<SwipeToPayStore>((set, get) => ({
  ...modalSlice({ set, get }),
  ...transactionSlice({ set, get }),
  ...controlSlice({ set, get }),
  clean() {
    // What is still on its way belongs to nobody any more.
    beginStep();
    set({ ...closedSheet(), transactionData: noTransaction() });
  },
}));

/** The sheet leaves with what it shows; `clean` follows when it is gone. Decides nothing: the purchase goes on waiting. */
export function hideSheet(): void {
  beginStep();
  const { getState: get, setState: set } = useSwipeToPay;
  set({ isVisible: false });
  lockAgain({ get, set }).then((lock) => lock && toast.show(lock.text, 'long'));
}
