import { addressLine } from '../../../core/helpers/addressLine';
import { stringAt } from '../../../core/helpers/lookups';

/** Fields of a delivery address that aren't printed in the address line. */
const others: readonly string[] = [
  'shippingAddress',
  'billingAddress',
  'id',
  'customerNo',
  'registered',
  'fullName',
  'source',
  'service',
  'mobileNo',
  'type',
];

/**
 * Formats a delivery address: "4 Lake Road Pune Maharashtra 411001(Home)". The parts have the same sequence as in the
 * backend's response.
 */
export function deliveryLine(address: Readonly<Record<string, unknown>>): string {
  const place = Object.entries(address).flatMap(([field, part]) => (others.includes(field) ? [] : [part]));
  const type = stringAt('type', address);
  return addressLine(place, ' ') + (type ? `(${type})` : '');
}
