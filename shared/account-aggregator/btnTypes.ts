import { keysAsValues } from '../../core/helpers/keysAsValues';

/** Steps of sharing accounts at other banks. The current step decides which page the "Track" button opens. */
export const btnTypes = keysAsValues('INTRO', 'CONSENT', 'AFTER_CONSENT', 'ACCOUNTS', 'PENDING');
export type BtnType = keyof typeof btnTypes;
