/** What each entrance to UPI asks for: the events on the channel of `RupayActivation` that start its flows. */
const processTypes = {
  SETUP: 'SETUP',
  MANAGEMENT: 'MANAGEMENT',
  SCAN_AND_PAY: 'SCAN_AND_PAY',
  PENDING_TRANSACTIONS: 'PENDING_TRANSACTIONS',
  UI_SEND_MONEY: 'UI_SEND_MONEY',
  UI_UPI_TRANSACTION_HISTORY: 'UI_UPI_TRANSACTION_HISTORY',
  INTENT: 'INTENT',
  LINK_RUPAY: 'LINK_RUPAY',
  REACTIVATE_UPI: 'REACTIVATE_UPI',
  RUPAY_SETUP: 'RUPAY_SETUP',
  RUPAY_UPI_SETUP: 'RUPAY_UPI_SETUP',
} as const;

export type ProcessType = keyof typeof processTypes;

export const QuorvelUPI = {
  processTypes,

  /** Starts the payments SDK for this session; nobody waits for it. */
  initUpiSdk(): void {},
};
