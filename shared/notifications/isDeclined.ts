import { DeclinedPurchase } from '../controls/DeclinedPurchase';

/**
 * Returns true if notifications of this type report a purchase that was declined because of the customer's own card
 * controls or limits.
 */
export const isDeclined = (notificationType?: string): boolean =>
  notificationType !== undefined && Object.hasOwn(DeclinedPurchase.declinedReasons, notificationType);
