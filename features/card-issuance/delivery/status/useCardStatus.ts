import { useSession } from '../../../../core/session/GLOBAL_DATA';
import { CardDetailsList } from '../../../../shared/card/details/CardDetailsList';
import { cardTracking } from '../cardTracking';
import { RETURNED } from '../courierStatus';
import { type DeliveryStatus, getDeliveryStatus } from '../getDeliveryStatus';
import { whereabouts } from '../whereabouts';
import { cardInHand } from './cardInHand';

/** Until the courier has it. */
const beingMade: DeliveryStatus = {
  title: 'being made',
  subTitle: 'You can track it here once the courier picks it up.',
};
const asking: DeliveryStatus = { title: 'dispatched', subTitle: 'Checking where it is.' };
const notKnown: DeliveryStatus = { title: 'dispatched', subTitle: 'We couldn’t get the delivery status.' };

export interface CardStatus extends DeliveryStatus {
  isInHand: boolean;
  /** The card has arrived, and waits to be activated. */
  isDelivered?: boolean;
  /** The card came back, and goes out again only when its owner does something. */
  isReturned: boolean;
}

/** How the card stands, by whichever of the two trackings follows it. */
export function useCardStatus(restriction: object | null | undefined): CardStatus {
  const isInHand = useSession((data) => data.virtual[0]) === false;
  // The session's own status is that of whichever card was locked last.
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
