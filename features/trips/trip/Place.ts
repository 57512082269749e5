import { numberAt, stringAt } from '../../../core/helpers/lookups';

/** Country that customers can travel to. */
export interface Place {
  /**
   * Number or string, as the backend has sent the id. Don't convert the id, because later requests must send the same
   * value.
   */
  id: string | number;
  name: string;
  /** Country code, such as "TH". */
  code?: string;
  description?: string;
}

export function placeAt(path: string, record: unknown): Place | undefined {
  const at = (field: string) => (path ? `${path}.${field}` : field);
  const id = numberAt(at('id'), record) ?? stringAt(at('id'), record);
  const name = stringAt(at('name'), record);
  if (id === undefined || !name) return undefined;
  return { id, name, code: stringAt(at('code'), record), description: stringAt(at('description'), record) };
}
