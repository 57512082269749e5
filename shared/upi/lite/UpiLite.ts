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
  /**
   * State of the customer's UPI Lite wallet. "ACTIVE": the customer has a wallet. "INACTIVE": the customer can create a
   * wallet and fill it from a bank account. "DISABLED": there is no account, or the wallet couldn't be loaded. Null
   * before the first load.
   */
  upiLiteState: 'ACTIVE' | 'INACTIVE' | 'DISABLED' | null;
  /** The UPI Lite wallet, as an entry in the customer's list of accounts. */
  liteAccount?: AccountChoice;
  currentBalance: string;
  isCurrentBalanceLoading: boolean;
}

/** Pending transfer to or from the UPI Lite wallet. "OFF" closes the wallet and transfers its whole balance. */
export interface OpenMove extends Pending {
  way: LiteMode | 'OFF';
  rupees: number;
  /** Balance of the UPI Lite wallet before the transfer. */
  balance: number;
  /** Success message of the transfer. */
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
  /** Formatted text of the amount field: "1,234.50". Empty before the customer has typed. */
  amount: string;
  errMsg: string;
  /** True while a transfer runs. No other transfer can start, and the sheet can't be closed. */
  isMoving: boolean;
  /**
   * Question that asks the customer to confirm a transfer, because an earlier transfer of the same amount may still
   * succeed. Null if there is no question.
   */
  question: PayAgainQuestion | null;
  /** Account that the first top-up is debited from. */
  selectedAccount?: AccountChoice;
  vpaAccounts: readonly AccountChoice[];
  loaderData: Texts;
  successData: Texts;
  errorData: Texts;
}

export interface UpiLite extends Wallet, LiteDrawer {
  /** `refresh` fetches the accounts from the SDK, even if they are cached. */
  getUpiLiteState(options?: { refresh?: boolean }): Promise<void>;
  /** Opens the UPI Lite sheet, or the steps to add a bank account if the customer has none. */
  startProcess(): Promise<void>;
  setAmount(typed: string): void;
  setMode(mode: LiteMode): void;
  changeState(changes: Partial<Pick<LiteDrawer, 'uiState' | 'selectedAccount'>>): void;
  initTopUp(): Promise<void>;
  withDrawTopUp(): Promise<void>;
  deregisterAccount(): Promise<void>;
  addBankAccount(): void;
  /** Selects a newly linked account as the account to top up from. */
  takeLinkedAccount(linked: VpaAccount): Promise<void>;
  close(): void;
}
