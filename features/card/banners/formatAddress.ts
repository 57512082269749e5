import { recordAt } from '../../../core/helpers/lookups';

const parts = ['line1', 'line2', 'city', 'state', 'pinCode'];

/** The delivery address in one line, in the order in which the backend wrote it. */
export function formatAddress(answer: unknown): string {
  return Object.entries(recordAt('deliveryAddress', answer) ?? {})
    .flatMap(([name, value]) => (parts.includes(name) ? [String(value ?? '')] : []))
    .join(', ');
}
