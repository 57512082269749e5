import { useEffect, useRef, useState } from 'react';
import { showErrorToast } from '../../core/errors/showErrorToast';
import { API_URLS } from '../../core/requests/API_URLS';
import { createSessionStore } from '../../core/stores/createSessionStore';
import { AroundYouApiService } from './AroundYouApiService';
import type { Shop } from './Shop';

/** Likes that the customer has changed since the lists were loaded, by store id. */
const useLikes = createSessionStore<Record<string, boolean>>(() => ({}));

/** Saves whether the customer likes the store. Returns true if the backend has confirmed the change. */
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

/** Returns whether the customer likes a store, and a function to change that. The heart changes immediately. */
export function useShopLike({ storeUuid, storeLiked = false }: Shop) {
  const known = useLikes((likes) => likes[storeUuid]) ?? storeLiked;
  const [isLiked, setIsLiked] = useState(known);
  useEffect(() => setIsLiked(known), [known]);
  const isChanging = useRef(false);
  /** Changes the like. Returns true if the backend has confirmed the change. */
  const toggle = async () => {
    // Ignores a second press during the request, because the order of two requests isn't guaranteed.
    if (isChanging.current) return false;
    isChanging.current = true;
    setIsLiked(!isLiked);
    const isKnown = await changeLikeStatusForStore(storeUuid, !isLiked);
    isChanging.current = false;
    return isKnown;
  };
  return { isLiked, toggle };
}
