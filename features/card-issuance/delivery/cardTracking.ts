import { recordValidator } from '../../../core/errors/basicValidators';
import { addressLine } from '../../../core/helpers/addressLine';
import { objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

/** Lines of an address. Unknown parts are left out. */
export type AddressLines = readonly string[];

export function addressLinesOf(address: unknown): AddressLines {
  const { line1, line2, line3, city, state, pinCode } = objectAt('', address) ?? {};
  const place = addressLine([addressLine([line3, city]), addressLine([state, pinCode], ' ')], ',\n');
  return [addressLine([line1]), addressLine([line2]), place].filter(Boolean);
}

interface Tracking {
  deliveryAddress: AddressLines;
  /** True if the delivery address contains the street. Otherwise the customer can't confirm the address. */
  isAddressWhole: boolean;
  /** Status codes, oldest first. The last one is the current status. */
  statusList: { status: string; date?: string }[];
  partnerLogo?: string;
}

/**
 * Delivery status of the physical card. The backend returns status codes, which `getDeliveryStatus` converts to texts.
 */
export const cardTracking = createQuery<Tracking>({
  request: () =>
    new APIService(API_URLS.tracknewV2, {
      pathParams: GLOBAL_DATA.cardToken ?? '',
      validator(given) {
        const answer = recordValidator(given);
        const address = objectAt('deliveryAddress', answer);
        return {
          deliveryAddress: addressLinesOf(address),
          isAddressWhole: stringAt('line1', address) !== undefined,
          statusList: (objectsAt('statusList', answer) ?? []).flatMap((entry) => {
            const status = stringAt('status', entry);
            return status ? [{ status, date: stringAt('date', entry) }] : [];
          }),
          partnerLogo: stringAt('partnerLogo', answer),
        };
      },
    }).sendRequest(),
});
