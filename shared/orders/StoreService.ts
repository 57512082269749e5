import { keysAsValues } from '../../core/helpers/keysAsValues';

/**
 * The backend's names for the types of orders, for example "FACILITIES" for home-service plans, "PHYSICAL_GOODS" for
 * products that are delivered by courier, and "BBPS" for bills.
 */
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
