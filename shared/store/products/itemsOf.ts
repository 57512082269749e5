import { required } from '../../../core/errors/basicValidators';
import { objectsAt } from '../../../core/helpers/lookups';
import { type StoreItem, storeItemOf } from './StoreItem';

/** The items that an answer lists: there may be none, but an answer without a list says nothing of them. */
export const itemsOf = (answer: unknown, key = 'itemList'): StoreItem[] =>
  required(objectsAt(key, answer), key)
    .map(storeItemOf)
    .filter(({ itemNo }) => itemNo);
