/*
 * Fixed sets of names for card code, with union types derived from their keys, so a name added to
 * a call also widens its type.
 */
import { keysAsValues } from '../../../core/helpers/keysAsValues';
import { PRODUCT_CONSTANTS } from '../../../core/records/PRODUCT_CONSTANTS';

export const Networks = PRODUCT_CONSTANTS.networks;
/**
 * `RupayActivation` treats SUSPENDED as activated, and reports NOT_CREATED also when the list has
 * no RuPay card.
 */
export const cardStatus = keysAsValues('INACTIVE', 'ACTIVE', 'SUSPENDED', 'LOST', 'STOLEN', 'NOT_CREATED');
export const cardState = keysAsValues('CREATED', 'PREPARED', 'ISSUED', 'EMBOSSED', 'CLOSED', 'PINSET');
export const cardActions = keysAsValues('ACTIVATE', 'BLOCK', 'RENEWAL', 'REPLACE', 'LOCK', 'UNLOCK');
export const logoColorType = keysAsValues('BLACK', 'WHITE', 'COLORED', 'TOGGLE');
export const cardLevelType = keysAsValues('FLOATER', 'PRIMARY');

export type CardStatus = keyof typeof cardStatus;
export type CardState = keyof typeof cardState;
export type CardAction = keyof typeof cardActions;
export type LogoColorType = keyof typeof logoColorType;
export type CardLevelType = keyof typeof cardLevelType;
