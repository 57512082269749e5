import { useEffect, useRef, useState } from 'react';
import type { Bank } from '../../../shared/upi/bridge/banks';
import { useNewest } from '../../../ui/forms/useNewest';

const PAUSE_MS = 1000;

/** Finds banks by a part of their name, once the customer stops typing. A new list shows whole. */
export function useBankSearch(bankList: readonly Bank[]) {
  const [searchedKey, setSearchedKey] = useState('');
  const [found, setFound] = useState({ within: bankList, banks: bankList });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const filter = useNewest((text: string) => {
    const wanted = text.toLowerCase();
    const banks = bankList.filter(({ name }) => name.toLowerCase().includes(wanted));
    setFound({ within: bankList, banks });
  });
  const onSearch = (text: string) => {
    setSearchedKey(text);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => filter(text), PAUSE_MS);
  };
  return { searchedKey, onSearch, shown: found.within === bankList ? found.banks : bankList };
}
