import { onSessionEnd } from '../../../../core/session/endSession';
import { createSessionStore } from '../../../../core/stores/createSessionStore';
import { toast } from '../../../../platform/toast';
import { returnApprovalRequest } from '../service/approvalRequests';
import { modalTypes } from '../service/swipeToPayEnums';
import { noTransaction } from '../service/Transaction';
import { unlockedText } from './cardLock';
import { controlSlice } from './controlSlice';
import { closedSheet, modalSlice } from './modalSlice';
import type { SwipeToPayStore } from './SwipeToPayState';
import { beginStep } from './steps';
import { transactionSlice } from './transactionSlice';
import { undoInBackground } from './undoChanges';

// This listener must run before the store clears its state at the end of the session. So register the listener before
// the store is created below.
onSessionEnd(() => {
  const { isVisible, modalType, data, unlocked } = useSwipeToPay.getState();
  const isOver = modalType === modalTypes.TRANSACTION_STATUS || data.LOADER.isFinal;
  const isPurchase = modalType !== modalTypes.TOKEN_AUTH;
  // If the customer hasn't decided on the purchase yet, the approval sheet opens again after the next login.
  if (isVisible && isPurchase && !isOver) returnApprovalRequest();
  // Without a session, the app can't lock the card again.
  if (unlocked) toast.show(unlockedText(unlocked.network), 'long');
});

/** Store of the approval sheet: its current step, the purchase to approve, and the customer's actions. */
export const useSwipeToPay = createSessionStore<SwipeToPayStore>((set, get) => ({
  ...modalSlice({ set, get }),
  ...transactionSlice({ set, get }),
  ...controlSlice({ set, get }),
  clean() {
    // Ignores the responses of pending requests.
    beginStep();
    set({ ...closedSheet(), transactionData: noTransaction() });
  },
}));

/**
 * Closes the sheet with an animation. If the sheet had unlocked the card or switched on a control, this is undone. The
 * purchase stays in the store until `clean` is called after the animation.
 */
export function hideSheet(): void {
  beginStep();
  const { getState: get, setState: set } = useSwipeToPay;
  set({ isVisible: false });
  undoInBackground({ get, set });
}
