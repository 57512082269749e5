import { useRef, useState } from 'react';
import { useDebouncedCallback } from '../../../core/helpers/useDebouncedCallback';
import { searchProduct } from '../products/searchProduct';
import { listingItemOf, type ProductListingItem } from './ProductListingItem';

const DEBOUNCE_MS = 500;
const SHORTEST = 3;

interface Found {
  /**
   * Products that were found. Undefined if the search text is too short, if the search has failed, or while the first
   * results are loading.
   */
  items?: readonly ProductListingItem[];
  hasFailed: boolean;
}

const nothing: Found = { hasFailed: false };

/** Searches the products while the customer types. Only the response for the latest text is used. */
export function useGoodsSearch() {
  const [text, setText] = useState('');
  const [found, setFound] = useState(nothing);
  const newest = useRef<object>(undefined);

  async function search(key: string): Promise<void> {
    const question = {};
    newest.current = question;
    if (key.length < SHORTEST) return setFound(nothing);
    const answer = await searchProduct(key, 'Physical Goods').then(
      (items) => ({
        items: items.map((item) => listingItemOf(Object(item))).filter(({ itemNo }) => itemNo),
        hasFailed: false,
      }),
      () => ({ hasFailed: true }),
    );
    if (newest.current === question) setFound(answer);
  }
  const { wait, cancel } = useDebouncedCallback(DEBOUNCE_MS, () => void search(text));

  return {
    text,
    ...found,
    type(next: string) {
      setText(next);
      wait();
    },
    clear() {
      cancel();
      setText('');
      void search('');
    },
    searchAgain() {
      setFound(nothing);
      void search(text);
    },
  };
}
