import { useEffect, useRef, useState } from 'react';
import { required } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { toast } from '../../../platform/toast';
import { AroundYouApiService, offerTypes } from '../../../shared/nearby/AroundYouApiService';
import { type Activation, activateStoreOffer } from '../../../shared/nearby/activateStoreOffer';
import { readActiveOffer, useActiveOffer } from '../../../shared/nearby/activeOffer';
import { checkExclusiveOffer } from '../../../shared/nearby/checkExclusiveOffer';
import { exclusiveOfferState as states } from '../../../shared/nearby/exclusiveOfferState';
import type { Shop } from '../../../shared/nearby/Shop';

type Offer = Record<string, unknown>;

/** Fetches the offers of a store. The first one is the exclusive offer. */
const getStoreOfferData = (storeUuid: string): Promise<Offer[]> =>
  new AroundYouApiService(API_URLS.fetchOfferDetails, {
    pathParams: `/${encodeURIComponent(storeUuid)}/get-offers-for-around-you-store`,
    queryParams: { offerTypes },
    validator: (answer) => objectsAt('offerDTOs', required(objectAt('', answer), 'record')) ?? [],
  }).sendRequest();

const FAILED = 'Please try again.';

/** Loads the offers of a store, and whether the customer can activate the exclusive offer. */
export function useStoreOffers(shop: Shop) {
  const navigation = useNavigation();
  const [offers, setOffers] = useState<readonly Offer[] | null>(null);
  const [status, setStatus] = useState<Offer | null>(null);
  const [hasFailed, setHasFailed] = useState(false);
  /**
   * Result of the customer's last attempt to activate the offer. It is cleared when the offer's state is fetched again.
   */
  const [activation, setActivation] = useState<Activation>({});
  const isGone = useRef(false);
  const lastCheck = useRef(0);
  const isActive = useActiveOffer()?.storeUuid === shop.storeUuid;
  const wasActive = useRef(isActive);

  /** Closes the store's page after an error, because the page has nothing to show without the offers. */
  function leave(): void {
    if (isGone.current) return;
    isGone.current = true;
    toast.show(FAILED, 'long');
    navigation.leave();
  }

  async function checkStatus(): Promise<void> {
    const turn = ++lastCheck.current;
    const isOver = () => isGone.current || turn !== lastCheck.current;
    setHasFailed(false);
    try {
      const answer = await checkExclusiveOffer(shop.storeUuid);
      if (isOver()) return;
      if (!answer) return leave();
      setStatus(answer);
      setActivation({});
    } catch (error) {
      if (isOver() || isSessionExpired(error)) return;
      setHasFailed(true);
      toast.show(FAILED, 'long');
    }
  }

  useEffect(() => {
    isGone.current = false;
    getStoreOfferData(shop.storeUuid).then(
      (found) => !isGone.current && setOffers(found),
      (error) => !isSessionExpired(error) && leave(),
    );
    return () => {
      isGone.current = true;
    };
    // The effect runs only once, because `shop` never changes while the page is open.
  }, []);
  useFocusEffect(() => {
    readActiveOffer();
    checkStatus();
  });
  useEffect(() => {
    // Fetches the offer's state when the active offer ends, because only the backend knows whether the customer can
    // activate the offer again.
    if (wasActive.current && !isActive) checkStatus();
    wasActive.current = isActive;
  }, [isActive]);

  const exclusiveUuid = stringAt('offerUUId', offers?.[0]);
  const state = isActive
    ? states.EXCLUSIVE_OFFER_ACTIVE
    : (activation.state ?? stringAt('customerExclusiveOfferState', status));
  return {
    isLoading: offers === null,
    staticOffers: offers?.slice(1) ?? [],
    exclusiveUuid,
    isActive,
    /** State of the exclusive offer. Undefined while loading. */
    state,
    /** True if the state of the exclusive offer couldn't be loaded. */
    hasFailed,
    checkStatus,
    description: descriptionOf(status),
    notice: activation.notice,
    canActivate:
      !isActive &&
      exclusiveUuid !== undefined &&
      stringAt('customerExclusiveOfferState', status) === states.EXCLUSIVE_OFFER_CONSTRUCT_GENERATED,
    async activate(): Promise<string | undefined> {
      const outcome = await activateStoreOffer(shop, exclusiveUuid ?? '', FAILED);
      if (outcome.message) toast.show(outcome.message, 'long');
      setActivation(outcome);
      return outcome.state;
    },
  };
}

/** Returns the description of the exclusive offer, or the reason why the customer can't activate it. */
function descriptionOf(status: Offer | null): string | undefined {
  const state = stringAt('customerExclusiveOfferState', status);
  const isOpen =
    state === states.EXCLUSIVE_OFFER_CONSTRUCT_GENERATED || state === states.EXCLUSIVE_OFFER_ACTIVE;
  return stringAt(isOpen ? 'offerDescription' : 'description', status);
}
