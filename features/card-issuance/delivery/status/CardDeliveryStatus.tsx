/*
 * Puts together the page from two independent sources: the KYC restriction from `useCuring`, which
 * also feeds `useCardStatus`, and the offers from `cardOffers`. Requests start when the page gains
 * focus. Depending on `canTrack`, they go to `cardTracking` or to `whereabouts`, and
 * `useCardStatus` reads the same two queries, so a result reaches the page through the hook and
 * not through the effect. Both places must therefore choose the query by the same flag.
 */
import { useEffect } from 'react';
import { isSessionExpired } from '../../../../core/errors/isSessionExpired';
import { showErrorToast } from '../../../../core/errors/showErrorToast';
import { amplitudeEvents, amplitudeLogEvent } from '../../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../../core/navigation/useNavigation';
import { fetchWithRetry } from '../../../../core/requests/fetchWithRetry';
import { GLOBAL_DATA, useSession } from '../../../../core/session/GLOBAL_DATA';
import { dynamicLinks } from '../../../../platform/dynamicLinks';
import { toast } from '../../../../platform/toast';
import { cardOffers } from '../../../../shared/rewards/offers/offerQueries';
import { useLastNonNull } from '../../../../ui/sheets/useLastNonNull';
import { cardTracking } from '../cardTracking';
import { DeliveryPage } from '../DeliveryPage';
import { whereabouts } from '../whereabouts';
import { Curing } from './Curing';
import { DeliverySectionTitle } from './DeliverySectionTitle';
import { type DeliveryStep, DeliverySteps } from './DeliverySteps';
import { dynamicLinkhandlerNew } from './dynamicLinkhandlerNew';
import { ShortFormCard } from './ShortFormCard';
import { TopBrandOffers } from './TopBrandOffers';
import { useCardStatus } from './useCardStatus';
import { useCuring } from './useCuring';

const pageName = 'CardDeliveryStatus';

const courierStep: DeliveryStep = { icon: 'home', text: 'The courier will bring your card to your door.' };
/**
 * Once the courier has delivered the card, only these two steps are shown; before that,
 * `courierStep` precedes them, which makes three. `DeliverySteps` uses the texts as keys, so they
 * have to differ.
 */
const ownSteps: DeliveryStep[] = [
  { icon: 'qr-code-scanner', text: 'Scan the QR code that came with your card.' },
  { icon: 'lock', text: 'Set a card PIN. Then you can pay in stores.' },
];

/**
 * Page with the delivery status of the card and the next step. Below are offers that the customer can use with the
 * card.
 */
export default function CardDeliveryStatus() {
  const navigation = useNavigation();
  const awbNumber = useSession((data) => data.awbNumber);
  // Missing delivery details count as not trackable here. The focus effect tells the two cases
  // apart by looking at `newDeliveryDetails` itself.
  const canTrack = useSession((data) => data.newDeliveryDetails?.trackingActiveV2) === true;
  const curing = useCuring();
  const status = useCardStatus(curing);
  const offers = cardOffers.useData((state) => state.data);

  useEffect(() => {
    // Without a new link, this call handles the one that was stored in `GLOBAL_DATA.dynamicLink`
    // before the login. Later links arrive through the subscription, whose return value is the
    // cleanup of the effect.
    dynamicLinkhandlerNew(null, navigation);
    return dynamicLinks.onLink((link) => dynamicLinkhandlerNew(link, navigation));
  }, [navigation]);

  // If a new response contains no offers, the earlier offers stay visible.
  const shownOffers = useLastNonNull(offers?.some(({ topBrand }) => topBrand) ? offers : null);

  // Handles a failed request itself, so the focus effect can call it without awaiting it.
  const trackCard = async () => {
    try {
      await fetchWithRetry(cardTracking.refetch);
    } catch (error) {
      // Ends quietly if the session has expired or the customer has already left the page;
      // otherwise a late failure would pull them from another page to `ErrorScreen`.
      if (isSessionExpired(error) || !navigation.isFocused()) return;
      sendErrorToFirebase(`Error in trackCard_V3 in CardDeliveryStatus, ${error}`);
      showErrorToast(
        error,
        { 0: 'Error in Service', 500: 'Service Unavailable' },
        'Please try after some time',
        'long',
      );
      navigation.navigate('ErrorScreen');
    }
  };

  useFocusEffect(() => {
    EventLogger.pageEvent({ pageName });
    amplitudeLogEvent(amplitudeEvents.SCREEN_VIEWED, { screen_name: pageName });
    cardOffers.fetchIfNeeded();
    // Without an AWB number `useCardStatus` shows the card as being made and reads neither query,
    // so nothing is requested.
    if (!GLOBAL_DATA.awbNumber) return;
    if (canTrack) trackCard();
    else if (!GLOBAL_DATA.newDeliveryDetails) {
      EventLogger.errorEvent({ pageName, methodName: 'GLOBAL_DATA.newDeliveryDetails' });
      toast.show('Error in Service', 'long');
    } else {
      // Refetches the status from the courier, because it may have changed since the last visit.
      whereabouts.invalidate();
      whereabouts.fetchIfNeeded();
    }
  });

  // `shownOffers` is the complete list and holds at least one top brand offer, or it is null. That
  // is why it is filtered again here and why the section title never stands above an empty list.
  return (
    <DeliveryPage title="Your card">
      <ShortFormCard {...status} awbNumber={awbNumber} canTrack={canTrack && Boolean(awbNumber)} />
      {curing && <Curing {...curing} />}
      {!status.isInHand && !status.isReturned && (
        <>
          <DeliverySectionTitle text="What happens next" />
          <DeliverySteps steps={status.isDelivered ? ownSteps : [courierStep, ...ownSteps]} />
        </>
      )}
      {shownOffers && (
        <>
          <DeliverySectionTitle text="Offers from top brands" />
          <TopBrandOffers topOfferList={shownOffers.filter(({ topBrand }) => topBrand)} />
        </>
      )}
    </DeliveryPage>
  );
}
