import { keysAsValues } from '../../../core/helpers/keysAsValues';

/** Deal statuses of the backend. */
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
