import type { CardNetwork } from '../../../../core/records/PRODUCT_CONSTANTS';
import type { SettingOutcome } from '../../../../core/requests/changeSetting';
import type { CardDetails } from '../../../card/details/CardDetails';
import type { ControlRecord } from '../../CardControls';
import type { ActivationTexts } from '../service/activationTexts';
import type { ModalType, TransactionState } from '../service/swipeToPayEnums';
import type { PendingTransaction, Transaction } from '../service/Transaction';
import type { LimitEntry, VelocityLimit } from '../service/transactionLimit';

export interface UnlockedCard {
  network: CardNetwork;
  /** Result of the request that unlocks the card. The request may still be pending. */
  unlocking: Promise<SettingOutcome>;
}

/** Control that the approval sheet has switched on for a purchase, for example international usage. */
export interface SwitchedOnControl {
  card: CardDetails;
  /** The control as it was sent to the backend, for example `{ international: { allowEcom: true } }`. */
  flags: ControlRecord;
  /** Result of the request that switches the control on. The request may still be pending. */
  switching: Promise<SettingOutcome>;
}

/**
 * Result of locking the card again after a purchase that the customer hasn't approved. The approval sheet had unlocked
 * the card for this purchase.
 */
export interface LockResult {
  isLocked: boolean;
  text: string;
}

/** Result of switching off a `SwitchedOnControl` again after a purchase that the customer hasn't approved. */
export interface ControlResult {
  isOff: boolean;
  text: string;
}

export interface StepData {
  /**
   * `isFinal` is true while the app sends the customer's decision to approve or cancel the purchase. The sheet can't be
   * closed until it shows the result.
   */
  LOADER: { title?: string; isFinal?: boolean };
  SUCCESS: { title?: string; successCallBack?: () => void };
  TRANSACTION_STATUS: { status?: TransactionState; lock?: LockResult; controls?: readonly ControlResult[] };
  CONTROL_ACTIVATION: ActivationTexts;
  TRANSACTION_LIMIT: VelocityLimit;
}

export interface ModalState {
  isVisible: boolean;
  modalType: ModalType;
  limit: LimitEntry;
  data: StepData;
}

export interface TransactionSlice {
  transactionData: Transaction;
  /** Number of EMIs. 0 means that the customer pays the full amount at once. */
  tenureSelected?: number;
  /**
   * Ids of purchases that the customer has already approved or cancelled. Repeated push messages about these purchases
   * don't open the approval sheet again.
   */
  decided: readonly string[];
}

export interface BlockedControls {
  disabledControls: readonly string[];
  /**
   * Card that the approval sheet has unlocked for this purchase. The card is locked again if the customer doesn't
   * approve the purchase.
   */
  unlocked?: UnlockedCard;
  /** Controls that are switched off again if the customer doesn't approve the purchase. */
  switchedOn: readonly SwitchedOnControl[];
}

/**
 * Actions of the approval sheet. `seen` is the id of the purchase that was visible when the customer pressed a button.
 * The action does nothing if the sheet already shows another purchase.
 */
export interface ApprovalActions {
  stateChange(changes: Partial<SwipeToPayState>): void;
  setLimitObj(limit: Partial<LimitEntry>): void;
  stateChangeTransaction(transaction: Partial<Transaction>): void;
  stateChangeTenureSelected(tenure: number): void;
  /** Sends the customer's decision to the backend. `result` is true to approve the purchase and false to cancel it. */
  authorizeTransaction(result: boolean, seen: string): Promise<void>;
  /**
   * Opens the sheet for the purchase `pending`. If `pending` is undefined, fetches the newest purchase from the
   * backend.
   */
  startFlow(pending?: PendingTransaction): Promise<void>;
  /** Switches on the controls that block the purchase. */
  updateControls(seen: string): Promise<void>;
  updateTransactionLimit(newLimit: number | string, seen: string): Promise<void>;
  /** Closes the sheet and removes the purchase from the store. */
  clean(): void;
}

export type SwipeToPayState = ModalState & TransactionSlice & BlockedControls;
export type SwipeToPayStore = SwipeToPayState & ApprovalActions;
