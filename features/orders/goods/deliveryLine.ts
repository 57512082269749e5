import { addressLine } from '../../../core/helpers/addressLine';
import { stringAt } from '../../../core/helpers/lookups';

/** What an address says besides the place itself. */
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

/** "4 Lake Road Pune Maharashtra 411001(Home)". Which fields a place has, and in what order, is the backend's affair. */
export function deliveryLine(address: Readonly<Record<string, unknown>>): string {
  const place = Object.entries(address).flatMap(([field, part]) => (others.includes(field) ? [] : [part]));
  const type = stringAt('type', address);
  return addressLine(place, ' ') + (type ? `(${type})` : '');
}
