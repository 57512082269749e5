import type { CardNetwork } from '../../../../core/records/PRODUCT_CONSTANTS';
import type { SettingOutcome } from '../../../../core/requests/changeSetting';
import type { ActivationTexts } from '../service/activationTexts';
import type { ModalType, TransactionState } from '../service/swipeToPayEnums';
import type { PendingTransaction, Transaction } from '../service/Transaction';
import type { LimitEntry, VelocityLimit } from '../service/transactionLimit';

interface UnlockedCard {
  network: CardNetwork;
  /** Result of the request to unlock the card, which may still be pending. */
  unlocking: Promise<SettingOutcome>;
}

/** Result of locking the card again after the customer hasn't made the purchase. */
export interface LockResult {
  isLocked: boolean;
  text: string;
}

export interface StepData {
  /**
   * `isFinal` is true while the customer's decision is being sent. The sheet then stays open until it has shown the
   * result.
   */
  LOADER: { title?: string; isFinal?: boolean };
  SUCCESS: { title?: string; successCallBack?: () => void };
  TRANSACTION_STATUS: { status?: TransactionState; lock?: LockResult };
  CONTROL_ACTIVATION: ActivationTexts;
  TRANSACTION_LIMIT: VelocityLimit;
}

export interface ModalState {
  isVisible: boolean;
  modalType: ModalType;
  /** New limit as the customer types it. */
  limit: LimitEntry;
  data: StepData;
}

export interface TransactionSlice {
  /** Purchase that the sheet is open for. */
  transactionData: Transaction;
  /** Number of instalments. 0 means that the customer pays the full amount at once. */
  tenureSelected?: number;
  /**
   * Ids of purchases that the customer has decided on. A repeated push message must not open the sheet for them again.
   */
  decided: readonly string[];
}

export interface BlockedControls {
  /** Controls that block the purchase. */
  disabledControls: readonly string[];
  /** Card that the sheet has unlocked. It is locked again unless the customer approves a purchase. */
  unlocked?: UnlockedCard;
}

/**
 * `seen` is the id of the purchase on the screen when the customer pressed. Actions do nothing if the sheet shows a
 * different purchase by then.
 */
export interface ApprovalActions {
  stateChange(changes: Partial<SwipeToPayState>): void;
  setLimitObj(limit: Partial<LimitEntry>): void;
  stateChangeTransaction(transaction: Partial<Transaction>): void;
  stateChangeTenureSelected(tenure: number): void;
  /** Sends the customer's decision to the backend: true approves the purchase, false cancels it. */
  authorizeTransaction(result: boolean, seen: string): Promise<void>;
  /** Opens the sheet for a purchase. Without `pending`, fetches the purchase that waits at the backend. */
  startFlow(pending?: PendingTransaction): Promise<void>;
  /** Switches on the controls that block the purchase. */
  updateControls(seen: string): Promise<void>;
  updateTransactionLimit(newLimit: number | string, seen: string): Promise<void>;
  /** Closes the sheet and clears the purchase. */
  clean(): void;
}

export type SwipeToPayState = ModalState & TransactionSlice & BlockedControls;
export type SwipeToPayStore = SwipeToPayState & ApprovalActions;
