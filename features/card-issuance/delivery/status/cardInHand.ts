import type { DeliveryStatus } from '../getDeliveryStatus';

const blocked: DeliveryStatus = { title: 'blocked', subTitle: 'This card can no longer be used.' };

const statuses: Readonly<Record<string, DeliveryStatus>> = {
  ACTIVE: { title: 'with you', subTitle: 'It is active, also in stores and at ATMs.' },
  SUSPENDED: { title: 'locked', subTitle: 'You can’t pay with it until you unlock it in Controls.' },
  LOST: blocked,
  STOLEN: blocked,
};
const activated: DeliveryStatus = { title: 'with you', subTitle: 'You have activated it.' };
const restricted: DeliveryStatus = {
  title: 'restricted',
  subTitle: 'Your KYC needs attention. Payments may be declined.',
};

/**
 * Returns the status texts for a card that has arrived. `restriction` is null if the card has no KYC restriction, and
 * undefined if that is unknown.
 */
export function cardInHand(
  cardStatus: string | null,
  restriction: object | null | undefined,
): DeliveryStatus {
  if (cardStatus === 'ACTIVE' && restriction !== null) return restriction ? restricted : activated;
  return cardStatus !== null && Object.hasOwn(statuses, cardStatus) ? statuses[cardStatus] : activated;
}
