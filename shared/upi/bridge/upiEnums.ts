import { keysAsValues } from '../../../core/helpers/keysAsValues';

export const UPI_TILE = 'QuorvelUPI';

/** UPI flows. Each name is also the event of `RupayActivation.eventSubscriber` that starts the flow. */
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

/** Actions of the UPI section on the home page. The backend's buttons refer to these names. */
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

/** States of UPI pages and sheets, including the steps of the UPI setup. */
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

/** Status of the customer's UPI registration in the backend. UPI numbers have a status of this type, too. */
export const status = keysAsValues('ACTIVE', 'INACTIVE');
export type UpiStatus = keyof typeof status;

/** Account types: RuPay credit card, bank account, and credit line on UPI. */
export const bankAccountTypes = keysAsValues('CREDIT', 'SAVINGS', 'UPICREDIT');
export type BankAccountType = keyof typeof bankAccountTypes;

/** Ways to verify an account when the customer sets its UPI PIN. */
export const pinSetMethods = keysAsValues('AADHAAR', 'DEBIT');
export type PinSetMethod = keyof typeof pinSetMethods;
export const simSelectionData = {
  AADHAAR: {
    id: pinSetMethods.AADHAAR,
    title: 'Aadhaar',
    subTitle: 'To set your UPI PIN, enter the first 6 digits of your Aadhaar number',
  },
  DEBIT: {
    id: pinSetMethods.DEBIT,
    title: 'Debit card',
    subTitle: 'To set your UPI PIN, enter your debit card’s last 6 digits and expiry date',
  },
} as const;

export const upiNumberAvailabilityActionTypes = keysAsValues('AVAILABLE', 'PORT', 'DELINK', 'ALREADY_ACTIVE');

/** Types of payments: to a person, to a merchant, and from UPI Lite. */
export const payType = keysAsValues('P2P_PAY', 'INTENT_PAY', 'LITE_PAY');
export const transactionPayType = keysAsValues('PAY', 'COLLECT');
export const transactionType = keysAsValues(
  'CUSTOMER_DEBITED_VIA_PAY',
  'CUSTOMER_CREDITED_VIA_PAY',
  'CUSTOMER_CREDITED_VIA_COLLECT',
  'CUSTOMER_DEBITED_VIA_COLLECT',
);
