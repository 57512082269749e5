import { addressLine } from '../../../core/helpers/addressLine';
import type { StoreAddress } from './addresses';

/** "4 Lake Road, Pune, Maharashtra 411001"; empty for an address that says nothing. */
export const addressText = ({ line1, line2, city, state, pincode }: Partial<StoreAddress>): string =>
  addressLine([addressLine([line1, line2, city, state]), pincode], ' ');
