import { keysAsValues } from '../../../../core/helpers/keysAsValues';

/** Type of push messages that ask for an approval, and of the control that enables swipe to pay. */
export const SWIPE2PAY = 'swipe2pay';

/** Steps of the approval sheet. DEFAULT is the closed sheet, and TOKEN_AUTH belongs to card tokens. */
export const modalTypes = keysAsValues(
  'LOADER',
  'DEFAULT',
  'SWIPER',
  'TRANSACTION_STATUS',
  'CONTROL_ACTIVATION',
  'TRANSACTION_LIMIT',
  'SUCCESS',
  'AUTH',
  'TOKEN_AUTH',
);
export type ModalType = keyof typeof modalTypes;

/** Result of the customer's decision. UNKNOWN means that the backend may have received the decision. */
const transactionState = keysAsValues('APPROVED', 'CANCELLED', 'DECLINED', 'UNKNOWN');
export type TransactionState = keyof typeof transactionState;

/** Limits that block a purchase. */
export const transactionTypes = keysAsValues(
  'AMOUNT_LIMIT',
  'DOMESTIC_LIMIT',
  'INTERNATIONAL_LIMIT',
  'AMOUNT_DOMESTIC_LIMIT',
  'AMOUNT_INTERNATIONAL_LIMIT',
);

export const lockedCardState = 'SUSPENDED';

/**
 * REACT_NO_AUTH: the app's own sheet asks the customer. NATIVE_AUTH: the native module asks while the app is in the
 * background.
 */
export const flowTypes = keysAsValues('REACT_NO_AUTH', 'NATIVE_AUTH');
export type FlowType = keyof typeof flowTypes;
