import { numberAt, textAt } from '../../../core/helpers/lookups';

/** A country, as a place to go to. */
export interface Place {
  /** As it came: it goes back to the company, and names the picture. */
  id: string | number;
  name: string;
  /** "TH" */
  code?: string;
  description?: string;
}

export function placeAt(path: string, record: unknown): Place | undefined {
  const at = (field: string) => (path ? `${path}.${field}` : field);
  const id = numberAt(at('id'), record) ?? textAt(at('id'), record);
  const name = textAt(at('name'), record);
  if (id === undefined || !name) return undefined;
  return { id, name, code: textAt(at('code'), record), description: textAt(at('description'), record) };
}
