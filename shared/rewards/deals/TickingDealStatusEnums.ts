/*
 * Names the deal statuses; `useTickingDealStore` stops polling at COMPLETED and EXPIRED.
 */
import { keysAsValues } from '../../../core/helpers/keysAsValues';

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
