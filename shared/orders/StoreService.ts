import { keysAsValues } from '../../core/helpers/keysAsValues';

/** The backend's names for the types of orders. */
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
