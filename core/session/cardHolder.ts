import { useObserved } from '../records/observable';
import { GLOBAL_DATA } from './GLOBAL_DATA';

/**
 * Returns true for the main card holder, and for people who are still applying for their own card. Returns false while
 * `relationshipLevel` is unknown, so `!isMainHolder()` doesn't mean that the customer has an add-on card.
 */
export const isMainHolder = (): boolean => GLOBAL_DATA.relationshipLevel === 0;

/**
 * Returns true for add-on card holders, and for people who are still applying for an add-on card. Returns false while
 * `relationshipLevel` is unknown. Also accepts the text "1".
 */
export const isAddOnHolder = (): boolean => Number(GLOBAL_DATA.relationshipLevel) === 1;

export const useIsMainHolder = (): boolean => useObserved(isMainHolder);
export const useIsAddOnHolder = (): boolean => useObserved(isAddOnHolder);
