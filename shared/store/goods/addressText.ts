import { idAt, textAt } from '../../../core/helpers/lookups';

/** "4 Lake Road, Pune, Maharashtra 411001"; empty for an address that says nothing. */
export function addressText(address: object): string {
  const place = ['line1', 'line2', 'city', 'state'].flatMap((field) => textAt(field, address) ?? []);
  return [place.join(', '), idAt('pincode', address)].filter(Boolean).join(' ');
}
