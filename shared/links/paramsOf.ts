/** The parameters that came with a redirection, which the backend also sends as the JSON text of a record. */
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

/** The same as the JSON text that a push has. */
export const paramsText = (params: unknown): string | undefined =>
  typeof params === 'string' ? params : JSON.stringify(params);
