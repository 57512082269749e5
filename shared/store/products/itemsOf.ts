import { required } from '../../../core/errors/basicValidators';
import { objectsAt } from '../../../core/helpers/lookups';
import { type StoreItem, storeItemOf } from './StoreItem';

/** Returns the items in a response. An empty list is valid, but a missing list is an error. */
export const itemsOf = (answer: unknown, key = 'itemList'): StoreItem[] =>
  required(objectsAt(key, answer), key)
    .map(storeItemOf)
    .filter(({ itemNo }) => itemNo);
