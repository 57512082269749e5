import { required } from '../../core/errors/basicValidators';

/**
 * Parses a list from the backend and skips invalid entries. Throws if all entries are invalid, because an empty result
 * would mean that the customer has no trips.
 */
export function readList<Entry, Item>(
  entries: readonly Entry[] | undefined,
  read: (entry: Entry) => Item | undefined,
): Item[] {
  const items = required(entries, 'list').flatMap((entry) => read(entry) ?? []);
  return required(entries?.length && items.length === 0 ? undefined : items, 'readable entry');
}
