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

/** What each step of the sheet shows. */
export interface StepData {
  /** `isFinal`: the decision is on its way, and the sheet stays until the customer has seen what became of it. */
  LOADER: { title?: string; isFinal?: boolean };
  SUCCESS: { title?: string; successCallBack?: () => void };
  TRANSACTION_STATUS: { status?: TransactionState; lock?: LockResult };
  CONTROL_ACTIVATION: ActivationTexts;
  TRANSACTION_LIMIT: VelocityLimit;
}

export interface ModalState {
  isVisible: boolean;
  modalType: ModalType;
  /** The new limit as it is typed. */
  limit: LimitEntry;
  data: StepData;
}

export interface TransactionSlice {
  /** The purchase in hand. */
  transactionData: Transaction;
  /** 0: the full amount at once. */
  tenureSelected?: number;
  /** The purchases whose answer the backend has or is being sent: a repeated message must not ask again. */
  decided: readonly string[];
}

export interface BlockedControls {
  /** The keys of the controls that block the purchase in hand. */
  disabledControls: readonly string[];
  /** Card that the sheet has unlocked. It is locked again unless the customer approves a purchase. */
  unlocked?: UnlockedCard;
}

/**
 * `seen` names the purchase on the step where the customer pressed. Without a press for the purchase in hand nothing is
 * approved, switched on or raised.
 */
export interface ApprovalActions {
  stateChange(changes: Partial<SwipeToPayState>): void;
  setLimitObj(limit: Partial<LimitEntry>): void;
  stateChangeTransaction(transaction: Partial<Transaction>): void;
  stateChangeTenureSelected(tenure: number): void;
  /** Tells the backend what the customer decided: true approves, false cancels. */
  authorizeTransaction(result: boolean, seen: string): Promise<void>;
  /** Opens the sheet for a purchase, or for the one that waits at the backend. */
  startFlow(pending?: PendingTransaction): Promise<void>;
  /** Switches on what blocks the purchase. */
  updateControls(seen: string): Promise<void>;
  /** Sets a new limit per transaction. */
  updateTransactionLimit(newLimit: number | string, seen: string): Promise<void>;
  /** Closes the sheet and forgets the purchase. */
  clean(): void;
}

export type SwipeToPayState = ModalState & TransactionSlice & BlockedControls;
export type SwipeToPayStore = SwipeToPayState & ApprovalActions;
