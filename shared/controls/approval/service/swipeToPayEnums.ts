import { keysAsValues } from '../../../../core/helpers/keysAsValues';

/**
 * Name of Swipe to Pay in the backend's data: the `notificationType` of push messages about purchases to approve, and
 * the `type` of the card control for Swipe to Pay.
 */
export const SWIPE2PAY = 'swipe2pay';

/**
 * Steps of the approval sheet. DEFAULT: the sheet is closed. SWIPER: the customer approves or cancels the purchase.
 * AUTH: the customer logs in again, because the session has expired. TOKEN_AUTH: the customer agrees to save the card
 * at merchants.
 */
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

/**
 * Result after the customer has approved or cancelled a purchase. UNKNOWN: the backend may or may not have received the
 * decision.
 */
const transactionState = keysAsValues('APPROVED', 'CANCELLED', 'DECLINED', 'UNKNOWN');
export type TransactionState = keyof typeof transactionState;

export const transactionTypes = keysAsValues(
  'AMOUNT_LIMIT',
  'DOMESTIC_LIMIT',
  'INTERNATIONAL_LIMIT',
  'AMOUNT_DOMESTIC_LIMIT',
  'AMOUNT_INTERNATIONAL_LIMIT',
);

export const lockedCardState = 'SUSPENDED';

/**
 * Says what asks the customer to approve a purchase. REACT_NO_AUTH: the app's own sheet. NATIVE_AUTH: the native
 * module, while the app is in the background.
 */
export const flowTypes = keysAsValues('REACT_NO_AUTH', 'NATIVE_AUTH');
export type FlowType = keyof typeof flowTypes;
