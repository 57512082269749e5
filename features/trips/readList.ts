import { required } from '../../core/errors/basicValidators';

/**
 * Parses a list and skips invalid entries. Throws if all entries are invalid, because the result would wrongly look
 * like an empty list.
 */
export function readList<Entry, Item>(
  entries: readonly Entry[] | undefined,
  read: (entry: Entry) => Item | undefined,
): Item[] {
  const items = required(entries, 'list').flatMap((entry) => read(entry) ?? []);
  return required(entries?.length && items.length === 0 ? undefined : items, 'readable entry');
}
