import { keysAsValues } from '../../../core/helpers/keysAsValues';

/** Where a deal stands for the customer, as the backend names it. */
export const TickingDealStatusEnums = keysAsValues(
  'ACTIVATED',
  'ACTIVE',
  'CREDIT',
  'EXPIRED',
  'CREDITED',
  'REVERSED',
  'PENDING',
  'COMPLETED',
);
