import { idAt, textAt } from '../../../core/helpers/lookups';

/** What an address says besides the place itself. */
const others: readonly string[] = [
  'shippingAddress',
  'billingAddress',
  'id',
  'customerNo',
  'registered',
  'fullName',
  'source',
  'mobileNo',
  'type',
];

/** "4 Lake Road Pune Maharashtra 411001(Home)". Which fields a place has, and in what order, is the company's affair. */
export function deliveryLine(address: Readonly<Record<string, unknown>>): string {
  const place = Object.entries(address).flatMap(([field, value]) =>
    others.includes(field) ? [] : (idAt('', value) ?? []),
  );
  const type = textAt('type', address);
  return place.join(' ') + (type ? `(${type})` : '');
}
