/*
 * Runs a gift card search and keeps its progress as one state value. Each call marks itself as the
 * newest, and its answer is stored only if no later call has replaced it.
 */
import { useCallback, useRef, useState } from 'react';
import type { StoreItem } from '../../../shared/store/products/StoreItem';
import { storeItemOf } from '../../../shared/store/products/StoreItem';
import { searchProduct } from '../products/searchProduct';

type Search =
  /** "idle": the customer hasn't searched yet. */
  { is: 'idle' | 'loading' | 'failed' } | { is: 'done'; items: readonly StoreItem[] };

const SHORTEST = 3;

/** Searches gift cards. Only the response to the latest search is used. */
export function useVynStoreSearch() {
  const [search, setSearch] = useState<Search>({ is: 'idle' });
  const newest = useRef<object>(undefined);

  const searchForItems = useCallback(async (key: string): Promise<void> => {
    const question = {};
    newest.current = question;
    // A text such as "ab" finishes at once without a request. `newest` has already changed by
    // then, so the answer to an earlier, longer text can't overwrite this empty result.
    if (key.length < SHORTEST) return setSearch({ is: 'done', items: [] });
    setSearch({ is: 'loading' });
    // A failed request becomes a state instead of a rejection. Items without an `itemNo` are
    // dropped, and `Object` turns a null entry into an empty object before it is converted.
    const answer = await searchProduct(key).then(
      (found): Search => ({
        is: 'done',
        items: found.map((item) => storeItemOf(Object(item))).filter(({ itemNo }) => itemNo),
      }),
      (): Search => ({ is: 'failed' }),
    );
    if (newest.current === question) setSearch(answer);
  }, []);

  return { search, searchForItems };
}
