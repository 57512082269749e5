import { keysAsValues } from '../../../core/helpers/keysAsValues';

/** The id of the UPI tile among the home's tiles. */
export const UPI_TILE = 'QuorvelUPI';

/** What each entrance to UPI asks for: the events on the channel of `RupayActivation` that start its flows. */
export const processTypes = keysAsValues(
  'SETUP',
  'MANAGEMENT',
  'SCAN_AND_PAY',
  'PENDING_TRANSACTIONS',
  'UI_SEND_MONEY',
  'UI_UPI_TRANSACTION_HISTORY',
  'INTENT',
  'LINK_RUPAY',
  'REACTIVATE_UPI',
  'RUPAY_SETUP',
  'RUPAY_UPI_SETUP',
);
export type ProcessType = keyof typeof processTypes;

/** What the UPI part of the home offers; the backend's items name them. */
export const dashboardActions = keysAsValues(
  'SCAN_AND_PAY',
  'SCAN_QR',
  'UI_SEND_MONEY',
  'CHECK_BALANCE',
  'MANAGEMENT',
  'COLLECT_REQUEST',
  'COLLECT_MANDATE',
  'LINK_RUPAY',
  'UI_UPI_TRANSACTION_HISTORY',
);

export type DashboardAction = keyof typeof dashboardActions;

/** What a UPI page or sheet shows, and the steps of the set-up. */
export const uiStates = keysAsValues(
  'DEFAULT',
  'HIDDEN',
  'LOADING',
  'CONTENT',
  'ERROR',
  'SUCCESS',
  'NOPERMISSION',
  'SIM_VERIFICATION',
  'SIM_BINDING_EXHAUSTED',
  'ACCOUNT_LINKING',
  'BANK_SELECTION',
  'ACCOUNT_LIST',
  'ACCOUNT_DETAILS',
  'ACCOUNTS_WITH_QUORVEL',
  'ACCOUNTS_WITHOUT_QUORVEL',
  'PIN_SET',
  'PIN_SET_SELECTOR',
);
export type UiState = keyof typeof uiStates;

/** What the backend is told of the customer's UPI; also how a UPI number stands. */
export const status = keysAsValues('ACTIVE', 'INACTIVE');
export type UpiStatus = keyof typeof status;

/** Kinds of accounts: a RuPay credit card, a bank account, a credit line on UPI. */
export const bankAccountTypes = keysAsValues('CREDIT', 'SAVINGS', 'UPICREDIT');
export type BankAccountType = keyof typeof bankAccountTypes;

/** How the customer proves the account when its UPI PIN is set. */
export const pinSetMethods = keysAsValues('AADHAAR', 'DEBIT');
export type PinSetMethod = keyof typeof pinSetMethods;
export const simSelectionData = {
  AADHAAR: {
    id: pinSetMethods.AADHAAR,
    title: 'Aadhaar',
    subTitle: 'Enter the first 6 digits of your Aadhaar number',
  },
  DEBIT: {
    id: pinSetMethods.DEBIT,
    title: 'Debit card',
    subTitle: 'Enter the last 6 digits and the expiry of your debit card',
  },
} as const;

export const upiNumberAvailabilityActionTypes = keysAsValues('AVAILABLE', 'PORT', 'DELINK', 'ALREADY_ACTIVE');

/** To a person, to a merchant, or from UPI Lite. */
export const payType = keysAsValues('P2P_PAY', 'INTENT_PAY', 'LITE_PAY');
export const transactionPayType = keysAsValues('PAY', 'COLLECT');
export const transactionType = keysAsValues(
  'CUSTOMER_DEBITED_VIA_PAY',
  'CUSTOMER_CREDITED_VIA_PAY',
  'CUSTOMER_CREDITED_VIA_COLLECT',
  'CUSTOMER_DEBITED_VIA_COLLECT',
);
