import { useSession } from '../../../../core/session/GLOBAL_DATA';
import { CardDetailsList } from '../../../../shared/card/details/CardDetailsList';
import { cardTracking } from '../cardTracking';
import { RETURNED } from '../courierStatus';
import { type DeliveryStatus, getDeliveryStatus } from '../getDeliveryStatus';
import { whereabouts } from '../whereabouts';
import { cardInHand } from './cardInHand';

/** Texts for the time before the courier has picked up the card. */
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
  /** True if the courier has delivered the card, but the customer hasn't activated it yet. */
  isDelivered?: boolean;
  /** True if the card was returned to the sender. It isn't sent again until the customer asks for it. */
  isReturned: boolean;
}

/** Returns the delivery status of the customer's card. `restriction` is the KYC restriction of the card. */
export function useCardStatus(restriction: object | null | undefined): CardStatus {
  const isInHand = useSession((data) => data.virtual[0]) === false;
  // The status in the session may belong to another card of the customer, so it is only used if the primary card isn't
  // loaded.
  const cardStatus = useSession(
    (data) => new CardDetailsList().getPrimaryCardDetails()?.cardStatus ?? data.cardStatus[0],
  );
  const isDispatched = useSession((data) => Boolean(data.awbNumber));
  const canTrack = useSession((data) => data.newDeliveryDetails?.trackingActiveV2) === true;
  const tracking = cardTracking.useData();
  const older = whereabouts.useData();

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
