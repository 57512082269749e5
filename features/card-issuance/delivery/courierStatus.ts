import type { IconName } from '../../../ui/icons/Icon';

/** What a courier tells of the card, for the cards that are followed in the older way. */
interface OlderTracking {
  description?: string;
  location?: string;
  eventDate?: string;
  expectedDeliveryDate?: string;
  receivedBy?: string;
}

/** The backend's own code for a card that came back. */
export const RETURNED = 'DELIVERYRETURNED';

export interface CourierStatus {
  marker: string;
  icon: IconName;
  texts: string[];
  /** The backend's own code for it, where that says more than "on its way". */
  code?: 'DELIVERED' | typeof RETURNED;
}

const delayed = [
  'LOAD ON HOLD;SPACE CONSTRAINT IN NET VEH',
  'DELAY CAUSED BEYOND CONTROL',
  'UNDELIVERED SHIPMENT HELD AT LOCATION',
  'NETWORK ISSUE, WILL IMPACT DELIVERY',
];

const known = (...texts: (string | undefined | false)[]) => texts.filter((text) => typeof text === 'string');

/** The courier's own words decide, compared exactly. Undefined where there are none yet. */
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
