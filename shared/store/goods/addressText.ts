import { addressLine } from '../../../core/helpers/addressLine';
import type { StoreAddress } from './addresses';

/** Formats an address: "4 Lake Road, Pune, Maharashtra 411001". Returns "" if the address is empty. */
export const addressText = ({ line1, line2, city, state, pincode }: Partial<StoreAddress>): string =>
  addressLine([addressLine([line1, line2, city, state]), pincode], ' ');
