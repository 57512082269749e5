/*
 * Loads the offer whose id is selected in `CAMPAIGN_DATA` and shows it in the common page frame. A
 * change of the selected id gives `load` a new identity, which starts the effect and thus a new
 * request; Retry calls the same function. Until an answer arrives, `offer` is undefined and the
 * frame shows its loader.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useObserved } from '../../../core/records/observable';
import { analytics } from '../../../platform/analytics';
import { CAMPAIGN_DATA } from '../../../shared/rewards/offers/CAMPAIGN_DATA';
import type { Offer } from '../../../shared/rewards/offers/Offer';
import { OfferDetails } from './OfferDetails';
import { OfferPageFrame } from './OfferPageFrame';
import { readTopOffer } from './readTopOffer';

/** Shows one of the three offers that the backend has selected for the customer. */
export default function TopOfferDetails() {
  const chosenId = useObserved(() => CAMPAIGN_DATA.selectedMerchantId);
  const [{ offer, hasFailed }, setState] = useState<{ offer?: Offer; hasFailed: boolean }>({
    hasFailed: false,
  });
  const [showMoreInfo, setShowMoreInfo] = useState(false);
  // Identity of the latest request. An answer for an earlier id that arrives late is dropped, so
  // it can't replace the newer offer.
  const newest = useRef({});
  useFocusEffect(() => analytics.event('Page_TopOfferDetails'));

  const load = useCallback(async () => {
    const request = {};
    newest.current = request;
    setState({ hasFailed: false });
    // The catch turns a failure into undefined, so the error page also appears for an expired
    // session, which just isn't logged.
    const found = await readTopOffer(chosenId).catch((error) => {
      if (!isSessionExpired(error)) sendErrorToFirebase(`Error in getTopOffers in TopOfferDetails ${error}`);
    });
    if (newest.current === request) setState({ offer: found ?? undefined, hasFailed: !found });
  }, [chosenId]);
  useEffect(() => void load(), [load]);

  return (
    <OfferPageFrame hasFailed={hasFailed} onRetry={load}>
      {offer && (
        <OfferDetails
          offer={offer}
          pageName="TopOfferDetails"
          showMoreInfo={showMoreInfo}
          toggleMoreInfo={() => setShowMoreInfo(!showMoreInfo)}
        />
      )}
    </OfferPageFrame>
  );
}
