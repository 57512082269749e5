import { keysAsValues } from '../../core/helpers/keysAsValues';

/** How far a customer is with following the balances of other banks; it decides where "Track" leads. */
export const btnTypes = keysAsValues('INTRO', 'CONSENT', 'AFTER_CONSENT', 'ACCOUNTS', 'PENDING');
export type BtnType = keyof typeof btnTypes;
