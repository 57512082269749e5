import { required } from '../../core/errors/basicValidators';

/** What can be read of a list. One entry may make no sense; a list of nothing else says nothing, not even "none". */
export function readList<Entry, Item>(
  entries: readonly Entry[] | undefined,
  read: (entry: Entry) => Item | undefined,
): Item[] {
  const items = required(entries, 'list').flatMap((entry) => read(entry) ?? []);
  return required(entries?.length && items.length === 0 ? undefined : items, 'readable entry');
}
