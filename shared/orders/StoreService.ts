import { keysAsValues } from '../../core/helpers/keysAsValues';

/** What can be ordered, by the backend's words. */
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
