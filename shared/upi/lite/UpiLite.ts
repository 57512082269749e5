import type { Pending } from '../../../core/requests/pendingItems';
import type { VpaAccount } from '../../paymentSdk/sdkMessages';
import type { PayAgainQuestion } from '../../payOnce/mayPay';
import type { AccountChoice } from '../linking/AccountLinking';
import type { LiteMode } from './liteAmounts';

export interface Texts {
  title: string;
  subTitle: string;
}

export interface Wallet {
  /** INACTIVE: there are accounts to fill it from. DISABLED: none, or nobody can say. Null before the first reading. */
  upiLiteState: 'ACTIVE' | 'INACTIVE' | 'DISABLED' | null;
  /** The wallet itself, which is among the customer's accounts. */
  liteAccount?: AccountChoice;
  currentBalance: string;
  isCurrentBalanceLoading: boolean;
}

/** Money that is on its way into the wallet or out of it; "OFF": all of it, and the wallet is closed. */
export interface OpenMove extends Pending {
  way: LiteMode | 'OFF';
  rupees: number;
  /** What the wallet held before. */
  balance: number;
  /** Read once it has arrived. */
  done: Texts;
}

export interface LiteDrawer {
  uiState:
    | 'HIDDEN'
    | 'LOADING'
    | 'CONTENT'
    | 'ACCOUNTS'
    | 'BANK_SELECTION'
    | 'DEREGISTER'
    | 'SUCCESS'
    | 'PENDING'
    | 'ERROR';
  mode: LiteMode;
  /** As the field shows it: "1,234.50"; empty before anything is typed. */
  amount: string;
  errMsg: string;
  /** Money is on its way. Until it has ended nothing else moves, and the sheet stays. */
  isMoving: boolean;
  /** The same money may have moved already. */
  question: PayAgainQuestion | null;
  /** From which the wallet gets its first money. */
  selectedAccount?: AccountChoice;
  vpaAccounts: readonly AccountChoice[];
  loaderData: Texts;
  successData: Texts;
  errorData: Texts;
}

export interface UpiLite extends Wallet, LiteDrawer {
  /** With `refresh` the SDK lists the accounts anew. */
  getUpiLiteState(options?: { refresh?: boolean }): Promise<void>;
  /** Opens the sheet. */
  startProcess(): Promise<void>;
  setAmount(typed: string): void;
  setMode(mode: LiteMode): void;
  changeState(changes: Partial<Pick<LiteDrawer, 'uiState' | 'selectedAccount'>>): void;
  initTopUp(): Promise<void>;
  withDrawTopUp(): Promise<void>;
  deregisterAccount(): Promise<void>;
  addBankAccount(): void;
  /** The account just linked is the one from which the money comes. */
  takeLinkedAccount(linked: VpaAccount): Promise<void>;
  close(): void;
}
