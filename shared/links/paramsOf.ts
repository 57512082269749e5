/** Returns the parameters of a redirection as an object. The backend may send them as JSON text. */
export function paramsOf(params: unknown): Record<string, unknown> {
  let record = params;
  if (typeof record === 'string') {
    try {
      record = JSON.parse(record);
    } catch {
      return {};
    }
  }
  return typeof record === 'object' && record !== null && !Array.isArray(record) ? { ...record } : {};
}

/** Returns the parameters as JSON text, as push notifications contain them. */
export const paramsText = (params: unknown): string | undefined =>
  typeof params === 'string' ? params : JSON.stringify(params);
