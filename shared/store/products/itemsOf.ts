import { needed } from '../../../core/errors/basicValidators';
import { recordsAt } from '../../../core/helpers/lookups';
import { type StoreItem, storeItemOf } from './StoreItem';

/** The items that an answer lists; an answer without any is none. */
export function itemsOf(answer: unknown, key = 'itemList'): StoreItem[] {
  const items = (recordsAt(key, answer) ?? []).map(storeItemOf).filter(({ itemNo }) => itemNo);
  needed(items[0], key);
  return items;
}
