import { useState } from 'react';
import { useDebouncedCallback } from '../../../core/helpers/useDebouncedCallback';
import type { Bank } from '../../../shared/upi/bridge/banks';

const DEBOUNCE_MS = 1000;

/** Filters banks by a part of their name, debounced while the customer types. A new bank list is shown unfiltered. */
export function useBankSearch(bankList: readonly Bank[]) {
  const [searchedKey, setSearchedKey] = useState('');
  const [found, setFound] = useState({ within: bankList, banks: bankList });

  const filtering = useDebouncedCallback(DEBOUNCE_MS, () => {
    const wanted = searchedKey.toLowerCase();
    const banks = bankList.filter(({ name }) => name.toLowerCase().includes(wanted));
    setFound({ within: bankList, banks });
  });
  const onSearch = (text: string) => {
    setSearchedKey(text);
    filtering.wait();
  };
  return { searchedKey, onSearch, shown: found.within === bankList ? found.banks : bankList };
}
