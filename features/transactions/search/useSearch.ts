/*
 * Keeps the search text and the outcome of the newest search. Each search stores its own object in
 * `newest` and, after the request, changes the state only if that object is still there. A newer
 * search, a cleared field and unmounting all replace the object, which makes the old answer count
 * for nothing, although its request still runs to the end.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { showStandardErrorToast } from '../../../core/errors/showStandardErrorToast';
import type { ListedElement } from '../../../shared/transactions/row/openTransaction';
import { searchTransactions } from './searchTransactions';

export function useSearch() {
  const [searchText, setText] = useState('');
  const [found, setFound] = useState<readonly ListedElement[]>();
  const [showLoader, setShowLoader] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  const newest = useRef<object>(undefined);
  useEffect(
    () => () => {
      newest.current = undefined;
    },
    [],
  );

  const setSearchText = useCallback((text: string) => {
    setText(text);
    if (text) return;
    // If the customer clears the search field, cancels the running search and hides "No transactions found".
    newest.current = undefined;
    setShowLoader(false);
    setHasFailed(false);
    setFound((shown) => (shown?.length === 0 ? undefined : shown));
  }, []);

  const transactionSearch = useCallback(async (text: string) => {
    if (!text) return;
    const search = {};
    newest.current = search;
    setShowLoader(true);
    setHasFailed(false);
    try {
      const transactions = await searchTransactions(text);
      if (newest.current === search) setFound(transactions.map((item, index) => ({ item, index })));
    } catch (error) {
      // An outdated search fails silently, without a toast.
      if (newest.current !== search) return;
      // Removes the results of the previous search, because they don't match the new search text.
      setFound(undefined);
      setHasFailed(true);
      showStandardErrorToast(error);
    }
    // An outdated search must leave the loader alone, because it may belong to a newer one.
    if (newest.current === search) setShowLoader(false);
  }, []);

  return { searchText, setSearchText, found, showLoader, hasFailed, transactionSearch };
}
