import { needed } from '../../core/errors/basicValidators';

/** What can be read of a list. One entry may make no sense; a list of nothing else says nothing, not even "none". */
export function readList<Item>(
  entries: readonly unknown[] | undefined,
  read: (entry: unknown) => Item | undefined,
): Item[] {
  const items = needed(entries, 'list').flatMap((entry) => read(entry) ?? []);
  return needed(entries?.length && items.length === 0 ? undefined : items, 'readable entry');
}
