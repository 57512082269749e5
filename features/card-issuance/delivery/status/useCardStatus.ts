import { useSession } from '../../../../core/session/GLOBAL_DATA';
import { CardDetailsList } from '../../../../shared/card/details/CardDetailsList';
import { cardTracking } from '../cardTracking';
import { RETURNED } from '../courierStatus';
import { type DeliveryStatus, getDeliveryStatus } from '../getDeliveryStatus';
import { whereabouts } from '../whereabouts';
import { cardInHand } from './cardInHand';

/** Status until the courier has picked up the card. */
const beingMade: DeliveryStatus = {
  title: 'being made',
  subTitle: 'You can track your card here once the courier picks it up.',
};
const asking: DeliveryStatus = { title: 'dispatched', subTitle: 'We’re checking where your card is.' };
const notKnown: DeliveryStatus = {
  title: 'dispatched',
  subTitle: 'We couldn’t load your card’s delivery status.',
};

export interface CardStatus extends DeliveryStatus {
  isInHand: boolean;
  /** True if the card was delivered and can be activated. */
  isDelivered?: boolean;
  /** True if the card was returned. It is only sent again if the customer requests it. */
  isReturned: boolean;
}

/** Returns the delivery status of the card, from the newer or the older tracking. */
export function useCardStatus(restriction: object | null | undefined): CardStatus {
  const isInHand = useSession((data) => data.virtual[0]) === false;
  // The status in the session is only the fallback, because it may belong to another card that was locked last.
  const cardStatus = useSession(
    (data) => new CardDetailsList().getPrimaryCardDetails()?.cardStatus ?? data.cardStatus[0],
  );
  const isDispatched = useSession((data) => Boolean(data.awbNumber));
  const canTrack = useSession((data) => data.newDeliveryDetails?.trackingActiveV2) === true;
  const tracking = cardTracking.use();
  const older = whereabouts.use();

  if (isInHand) return { ...cardInHand(cardStatus, restriction), isInHand, isReturned: false };
  if (!isDispatched) return { ...beingMade, isInHand, isReturned: false };
  const { data, hasFailed } = canTrack ? tracking : older;
  if (!data) return { ...(hasFailed ? notKnown : asking), isInHand, isReturned: false };
  const code = canTrack ? tracking.data?.statusList.at(-1)?.status : older.data?.status?.code;
  return {
    ...getDeliveryStatus(code),
    isInHand,
    isDelivered: code === 'DELIVERED',
    isReturned: code === RETURNED,
  };
}
