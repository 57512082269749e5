const parts = ['line1', 'line2', 'city', 'state', 'pinCode'];

/** The delivery address in one line, in the order in which the backend wrote it. */
export function deliveryLine(address: Record<string, unknown> = {}): string {
  return Object.entries(address)
    .flatMap(([name, value]) => (parts.includes(name) && value ? [String(value)] : []))
    .join(', ');
}
