import { numberAt, stringAt } from '../../../core/helpers/lookups';

/** A country, as a place to go to. */
export interface Place {
  /** As it came: it goes back to the backend, and names the picture. */
  id: string | number;
  name: string;
  /** "TH" */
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
