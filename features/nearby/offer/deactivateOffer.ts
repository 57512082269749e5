/*
 * Asks the backend to give up the running offer and reports the outcome as a boolean. The offer is
 * picked from the cached stores once at the start, and `sendNewest` gets the request, a way to
 * look up the result, the cache update and the messages.
 */
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { API_URLS } from '../../../core/requests/API_URLS';
import { sendNewest } from '../../../core/requests/sendOnce';
import { AroundYouApiService } from '../../../shared/nearby/AroundYouApiService';
import { activatedStores, isRunning } from '../../../shared/nearby/activeOffer';
import type { Shop } from '../../../shared/nearby/Shop';

/**
 * Deactivates the active offer. Returns true if the offer is no longer active. Returns false after showing an error
 * message.
 */
export async function deactivateOffer(): Promise<boolean> {
  const active = activatedStores.getData()?.find(isRunning);
  // Matches only the offer found above, so another store's running offer isn't mistaken for it. If
  // the cache held no running offer, every running one matches.
  const isActive = (shop: Shop) => isRunning(shop) && (!active || shop.storeUuid === active.storeUuid);
  const offer = active?.merchantName ? `offer at ${active.merchantName}` : 'offer';
  const sent = await sendNewest({
    id: 'giving up an offer',
    async send() {
      await new AroundYouApiService(API_URLS.deactivateOffer, { method: 'POST' }).sendRequest();
      return true;
    },
    // Gives true once the refetched stores contain no match, and undefined instead of false while
    // one is still running.
    find: async () => !(await activatedStores.refetch()).some(isActive) || undefined,
    onEnd: (isGivenUp) =>
      isGivenUp && activatedStores.updateData((stores) => stores.filter((shop) => !isActive(shop))),
    texts: {
      made: `Your ${offer} is no longer active`,
      notMade: `We couldn’t deactivate your ${offer}. Please try again.`,
    },
  });
  if (sent.is === 'refused') showErrorToast(sent.error, {}, 'Please try again later.', 'long');
  return sent.is === 'made';
}
