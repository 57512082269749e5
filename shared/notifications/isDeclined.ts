import { DeclinedPurchase } from '../controls/DeclinedPurchase';

/** Returns true if messages of this type tell of a declined purchase that the card holder can put right. */
export const isDeclined = (notificationType?: string): boolean =>
  notificationType !== undefined && Object.hasOwn(DeclinedPurchase.declinedReasons, notificationType);
