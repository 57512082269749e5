import { DeclinedPurchase } from '../controls/DeclinedPurchase';

/**
 * Returns true if notifications of this type report a declined purchase that would succeed after a change, for example
 * of the card's settings.
 */
export const isDeclined = (notificationType?: string): boolean =>
  notificationType !== undefined && Object.hasOwn(DeclinedPurchase.declinedReasons, notificationType);
