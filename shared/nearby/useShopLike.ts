import { useEffect, useRef, useState } from 'react';
import { showErrorToast } from '../../core/errors/showErrorToast';
import { API_URLS } from '../../core/requests/API_URLS';
import { createSessionStore } from '../../core/stores/createSessionStore';
import { AroundYouApiService } from './AroundYouApiService';
import type { Shop } from './Shop';

/** What the customer has changed since the lists were read, by the shops' ids. */
const useLikes = createSessionStore<Record<string, boolean>>(() => ({}));

/** The backend takes both as a GET. Returns whether it went through. */
async function changeLikeStatusForStore(storeUid: string, isLiked: boolean): Promise<boolean> {
  try {
    const url = isLiked ? API_URLS.likeStore : API_URLS.deleteLikedStore;
    await new AroundYouApiService(url, { queryParams: { storeUid } }).sendRequest();
    useLikes.setState({ [storeUid]: isLiked });
    return true;
  } catch (error) {
    showErrorToast(error, {}, 'Something went wrong! Please try again later.', 'long');
    return false;
  }
}

/** Whether the customer likes a shop, and how to change that. The heart turns at once, and stays so. */
export function useShopLike({ storeUuid, storeLiked = false }: Shop) {
  const known = useLikes((likes) => likes[storeUuid]) ?? storeLiked;
  const [isLiked, setIsLiked] = useState(known);
  useEffect(() => setIsLiked(known), [known]);
  const isChanging = useRef(false);
  /** Returns whether the backend knows it now. */
  const toggle = async () => {
    // Of two at once nobody could say which came last.
    if (isChanging.current) return false;
    isChanging.current = true;
    setIsLiked(!isLiked);
    const isKnown = await changeLikeStatusForStore(storeUuid, !isLiked);
    isChanging.current = false;
    return isKnown;
  };
  return { isLiked, toggle };
}
