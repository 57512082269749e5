import { keysAsValues } from '../../core/helpers/keysAsValues';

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

/** What the backend is told of the customer's UPI. */
export const status = keysAsValues('ACTIVE', 'INACTIVE');
export type UpiStatus = keyof typeof status;
