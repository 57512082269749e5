import { keysAsValues } from '../../core/helpers/keysAsValues';

/** Types of orders, by the names that the backend uses. */
export const services = keysAsValues(
  'STORE',
  'RENT',
  'FACILITIES',
  'BILL',
  'PHYSICAL_GOODS',
  'SUBSCRIPTION',
  'RECHARGES',
  'INSU',
  'INSURANCE',
  'BBPS',
  'VOUCHER',
);
export type StoreService = keyof typeof services;
