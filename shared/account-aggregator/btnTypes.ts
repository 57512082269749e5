import { keysAsValues } from '../../core/helpers/keysAsValues';

/** Steps of linking accounts at other banks. The step decides which page the "Track" button opens. */
export const btnTypes = keysAsValues('INTRO', 'CONSENT', 'AFTER_CONSENT', 'ACCOUNTS', 'PENDING');
export type BtnType = keyof typeof btnTypes;
