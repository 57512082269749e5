import { addressLine } from '../../../core/helpers/addressLine';
import { stringAt } from '../../../core/helpers/lookups';

/** Fields of an address record that aren't part of the postal address. */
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
 * Formats a delivery address: "4 Lake Road Pune Maharashtra 411001(Home)". The backend decides the fields and their
 * order.
 */
export function deliveryLine(address: Readonly<Record<string, unknown>>): string {
  const place = Object.entries(address).flatMap(([field, part]) => (others.includes(field) ? [] : [part]));
  const type = stringAt('type', address);
  return addressLine(place, ' ') + (type ? `(${type})` : '');
}
