import { keysAsValues } from '../../core/helpers/keysAsValues';

/**
 * Steps of sharing accounts at other banks, as the backend names them. "INTRO": the customer hasn't started. "CONSENT":
 * no account is shared. "PENDING": the banks are still sending data. "ACCOUNTS": the balances can be shown.
 * "AFTER_CONSENT" is only set by the app, right after the customer has agreed.
 */
export const btnTypes = keysAsValues('INTRO', 'CONSENT', 'AFTER_CONSENT', 'ACCOUNTS', 'PENDING');
export type BtnType = keyof typeof btnTypes;
