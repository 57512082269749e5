import { useEffect, useRef, useState } from 'react';
import { showErrorToast } from '../../core/errors/showErrorToast';
import { API_URLS } from '../../core/requests/API_URLS';
import { createSessionStore } from '../../core/stores/createSessionStore';
import { AroundYouApiService } from './AroundYouApiService';
import type { Shop } from './Shop';

/** Stores that the customer has liked or unliked since the store lists were loaded, by store id. */
const useLikes = createSessionStore<Record<string, boolean>>(() => ({}));

/** Saves whether the customer likes a store. Returns true if the backend has confirmed this. */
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

/**
 * Returns whether the customer likes a store, and a function that changes this. The heart icon changes immediately,
 * before the backend has confirmed the change.
 */
export function useShopLike({ storeUuid, storeLiked = false }: Shop) {
  const known = useLikes((likes) => likes[storeUuid]) ?? storeLiked;
  const [isLiked, setIsLiked] = useState(known);
  useEffect(() => setIsLiked(known), [known]);
  const isChanging = useRef(false);
  /** Likes or unlikes the store. Returns true if the backend has confirmed the change. */
  const toggle = async () => {
    // Ignores a second press during the request, because the second request could arrive first.
    if (isChanging.current) return false;
    isChanging.current = true;
    setIsLiked(!isLiked);
    const isKnown = await changeLikeStatusForStore(storeUuid, !isLiked);
    isChanging.current = false;
    return isKnown;
  };
  return { isLiked, toggle };
}
