import { required } from '../../../core/errors/basicValidators';
import { objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { readDeliveryAddress } from '../../../shared/card/details/readDeliveryAddress';
import { type AddressLines, addressLinesOf } from './cardTracking';
import { type CourierStatus, courierStatus } from './courierStatus';

export interface Whereabouts {
  deliveryAddress: AddressLines;
  /** Delivery status that the courier has reported. Undefined until the courier has picked up the card. */
  status?: CourierStatus;
  latestStatus?: string;
}

const getDeliveryAddress = async (): Promise<Whereabouts> => ({
  deliveryAddress: addressLinesOf(await readDeliveryAddress(GLOBAL_DATA.cardToken ?? '')),
});

const trackCard = () =>
  new APIService(API_URLS.track_card, {
    pathParams: GLOBAL_DATA.cardToken ?? '',
    validator(answer): Whereabouts {
      const activity = required(objectsAt('shippingActivityList', answer), 'shippingActivityList').at(-1);
      return {
        deliveryAddress: addressLinesOf(objectAt('deliveryAddress', answer)),
        latestStatus: stringAt('latestStatus', answer),
        status: courierStatus({
          description: activity && (stringAt('description', activity) ?? ''),
          location: stringAt('location', activity),
          eventDate: stringAt('eventDate', activity),
          expectedDeliveryDate: stringAt('expectedDeliveryDate', answer),
          receivedBy: stringAt('receivedBy', answer),
        }),
      };
    },
  }).sendRequest();

/**
 * Functions that request the delivery status, by the state of the card. Cards in other states aren't being delivered.
 */
const requests: Readonly<Record<string, () => Promise<Whereabouts>>> = {
  ISSUED: getDeliveryAddress,
  EMBOSSED: trackCard,
  PINSET: trackCard,
};

export const isOnItsWay = (cardState: string): boolean => Object.hasOwn(requests, cardState);

/** Query for the delivery status of cards that the query `cardTracking` doesn't support. */
export const whereabouts = createQuery({
  request: async () => requests[GLOBAL_DATA.cardState[0] ?? '']?.() ?? { deliveryAddress: [] },
});
