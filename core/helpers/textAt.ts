import { checkInNested } from './lookups';

/** The text at the path of a loose record. What is no text, or a blank one, counts as absent. */
export function textAt(path: string, record: unknown): string | undefined {
  const value = checkInNested(path, record, true);
  return typeof value === 'string' && value.trim() !== '' ? value : undefined;
}
