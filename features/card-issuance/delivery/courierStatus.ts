import type { IconName } from '../../../ui/icons/Icon';

/**
 * Backend's response with the courier's latest message about a card. Only used for cards that the older tracking page
 * supports.
 */
interface OlderTracking {
  description?: string;
  location?: string;
  eventDate?: string;
  expectedDeliveryDate?: string;
  receivedBy?: string;
}

/** The backend's status code for a card that the courier has returned to the card issuer. */
export const RETURNED = 'DELIVERYRETURNED';

export interface CourierStatus {
  marker: string;
  icon: IconName;
  texts: string[];
  /** The backend's status code for a delivered or returned card. Undefined while the card is in transit. */
  code?: 'DELIVERED' | typeof RETURNED;
}

const delayed = [
  'LOAD ON HOLD;SPACE CONSTRAINT IN NET VEH',
  'DELAY CAUSED BEYOND CONTROL',
  'UNDELIVERED SHIPMENT HELD AT LOCATION',
  'NETWORK ISSUE, WILL IMPACT DELIVERY',
];

const known = (...texts: (string | undefined | false)[]) => texts.filter((text) => typeof text === 'string');

/**
 * Returns the texts for a status message of the courier, or undefined if there is no message yet. An unknown message
 * means that the delivery is in progress.
 */
export function courierStatus(tracking: OlderTracking): CourierStatus | undefined {
  const { description, location, eventDate, expectedDeliveryDate, receivedBy } = tracking;
  const expected = expectedDeliveryDate && `Expected Delivery: ${expectedDeliveryDate}`;
  if (description === undefined) return undefined;
  if (description === 'SHIPMENT DELIVERED')
    return {
      code: 'DELIVERED',
      marker: 'Delivery Completed',
      icon: 'check-circle',
      texts: known(
        'Your Quorvel was delivered at the given address.',
        receivedBy && `Shipment accepted by ${receivedBy}.`,
        eventDate && `Delivery Date: ${eventDate}`,
      ),
    };
  if (description === 'DELIVERY ATTEMPTED-PREMISES CLOSED')
    return {
      marker: 'Delivery Attempted',
      icon: 'home',
      texts: ['We tried to deliver your Quorvel but couldn’t reach you. We’ll retry delivery tomorrow.'],
    };
  if (delayed.includes(description))
    return {
      marker: 'Delivery Delayed',
      icon: 'schedule',
      texts: known('Your Quorvel seems to be delayed. We will update you with the status shortly.', expected),
    };
  if (description === "RETURNED TO ORIGIN AT SHIPPER'S REQUEST")
    return {
      code: RETURNED,
      marker: 'Quorvel Returned',
      icon: 'refresh',
      texts: ['Your Quorvel was returned to the issuer. Please contact us for more information.'],
    };
  return {
    marker: 'Delivery in Progress',
    icon: 'location-on',
    texts: known(
      location && `Your Quorvel arrived at ${location} ${eventDate ? `on ${eventDate}` : ''}`,
      expected,
    ),
  };
}
