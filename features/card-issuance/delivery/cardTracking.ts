import { recordValidator } from '../../../core/errors/basicValidators';
import { idAt, recordAt, recordsAt, textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';

/** Where the card goes, a line for each part that is known. */
export type AddressLines = readonly string[];

export function addressLinesOf(address: unknown): AddressLines {
  const part = (name: string) => idAt(name, address)?.trim().replace(/,$/, '') ?? '';
  const joined = (separator: string, ...names: string[]) => names.map(part).filter(Boolean).join(separator);
  const place = joined(', ', 'line3', 'city');
  return [part('line1'), part('line2'), place && `${place},`, joined(' ', 'state', 'pinCode')].filter(
    Boolean,
  );
}

interface Tracking {
  deliveryAddress: AddressLines;
  /** Without its first line an address can't be confirmed. */
  isAddressWhole: boolean;
  /** By code; the last one holds. */
  statusList: { status: string; date?: string }[];
  partnerLogo?: string;
}

/** How the plastic card gets to its owner, by the company's own codes. */
export const cardTracking = createReading<Tracking>({
  request: () =>
    new APIService(API_URLS.tracknewV2, {
      pathParams: GLOBAL_DATA.cardToken ?? '',
      validator(given) {
        const answer = recordValidator(given);
        const address = recordAt('deliveryAddress', answer);
        return {
          deliveryAddress: addressLinesOf(address),
          isAddressWhole: textAt('line1', address) !== undefined,
          statusList: (recordsAt('statusList', answer) ?? []).flatMap((entry) => {
            const status = textAt('status', entry);
            return status ? [{ status, date: textAt('date', entry) }] : [];
          }),
          partnerLogo: textAt('partnerLogo', answer),
        };
      },
    }).sendRequest(),
});
