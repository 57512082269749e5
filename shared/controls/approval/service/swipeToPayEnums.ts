import { keysAsValues } from '../../../../core/helpers/keysAsValues';

/** The type of a push message that asks for an approval, and of the control that allows them. */
export const SWIPE2PAY = 'swipe2pay';

/** The steps of the approval sheet. DEFAULT is the closed sheet, TOKEN_AUTH belongs to the card tokens. */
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

/** What became of the customer's decision; UNKNOWN where it may have arrived, and nobody can say. */
const transactionState = keysAsValues('APPROVED', 'CANCELLED', 'DECLINED', 'UNKNOWN');
export type TransactionState = keyof typeof transactionState;

/** Which limits stand in the way of a purchase. */
export const transactionTypes = keysAsValues(
  'AMOUNT_LIMIT',
  'DOMESTIC_LIMIT',
  'INTERNATIONAL_LIMIT',
  'AMOUNT_DOMESTIC_LIMIT',
  'AMOUNT_INTERNATIONAL_LIMIT',
);

/** The status of a locked card. */
export const lockedCardState = 'SUSPENDED';

/** Who asks the customer: the sheet in the app, or the phone's own module while the app is behind. */
export const flowTypes = keysAsValues('REACT_NO_AUTH', 'NATIVE_AUTH');
export type FlowType = keyof typeof flowTypes;
