/**
 * Returns the parameters for a page as an object. The backend sends them as an object or as JSON text. Invalid JSON
 * results in an empty object.
 */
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

/** Returns the parameters for a page as JSON text, which is their format in push notifications. */
export const paramsText = (params: unknown): string | undefined =>
  typeof params === 'string' ? params : JSON.stringify(params);
