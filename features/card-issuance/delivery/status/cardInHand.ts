import type { DeliveryStatus } from '../getDeliveryStatus';

const blocked: DeliveryStatus = { title: 'blocked', subTitle: 'You can’t use this card any more.' };

const statuses: Readonly<Record<string, DeliveryStatus>> = {
  ACTIVE: { title: 'with you', subTitle: 'Your card is active and works in stores and at ATMs.' },
  SUSPENDED: {
    title: 'locked',
    subTitle: 'You can’t pay with your card until you unlock it in card controls.',
  },
  LOST: blocked,
  STOLEN: blocked,
};
const activated: DeliveryStatus = { title: 'with you', subTitle: 'You have activated your card.' };
const restricted: DeliveryStatus = {
  title: 'restricted',
  subTitle: 'There is a problem with your KYC. Your card payments may be declined.',
};

/**
 * Returns the status texts for a card that the customer has received. `restriction` is the KYC restriction of the card:
 * null if there is none, undefined if this is unknown.
 */
export function cardInHand(
  cardStatus: string | null,
  restriction: object | null | undefined,
): DeliveryStatus {
  if (cardStatus === 'ACTIVE' && restriction !== null) return restriction ? restricted : activated;
  return cardStatus !== null && Object.hasOwn(statuses, cardStatus) ? statuses[cardStatus] : activated;
}
