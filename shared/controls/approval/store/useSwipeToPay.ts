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

// This listener must be registered before the store is created, because the store clears itself at the end of the
// session.
onSessionEnd(() => {
  const { isVisible, modalType, data } = useSwipeToPay.getState();
  const isOver = modalType === modalTypes.TRANSACTION_STATUS || data.LOADER.isFinal;
  const isPurchase = modalType !== modalTypes.TOKEN_AUTH;
  // Asks about an undecided purchase again after the next sign-in.
  if (isVisible && isPurchase && !isOver) returnApprovalRequest();
});

/** Store of the approval sheet: its step, its purchase, and the actions of the customer. */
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
 * Starts the closing animation of the sheet, and locks the card again if the sheet has unlocked it. The purchase stays
 * undecided. `clean` clears it after the animation.
 */
export function hideSheet(): void {
  beginStep();
  const { getState: get, setState: set } = useSwipeToPay;
  set({ isVisible: false });
  lockAgain({ get, set }).then((lock) => lock && toast.show(lock.text, 'long'));
}
