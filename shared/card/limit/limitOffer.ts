import { recordValidator, required } from '../../../core/errors/basicValidators';
import { formatDateToDayOfMonthAndMonthName } from '../../../core/helpers/dates';
import { numberAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

type LimitOffer = Record<string, unknown>;

/** The credit limit that is on offer; null for none. */
export const approvedLimitOf = (offer: unknown): number | null =>
  numberAt('creditLimit.approvedOffer', offer) ?? null;

/** The last day on which the offer can be taken, "5 March"; empty when the backend names none. */
export const lastDayOf = (offer: unknown): string => {
  const day = stringAt('creditLimit.expiryDate', offer);
  return day ? formatDateToDayOfMonthAndMonthName(day) : '';
};

/** A record that names no limit offers none. */
function offerValidator(answer: unknown): LimitOffer | null {
  const offer = recordValidator(answer);
  return approvedLimitOf(offer) === null ? null : offer;
}

/** The offer of another credit limit: null while there is none yet, false where the backend makes none. */
export const limitOffer = createQuery<LimitOffer | false | null>({
  request: () =>
    new APIService<LimitOffer | false | null>(API_URLS.getLatestCreditOffer, {
      validator: offerValidator,
      // Only a refusal says that there is none.
      handleErrorResp: (_, { status }) => required(status < 500 ? false : undefined, 'limit offer'),
    }).sendRequest(),
  onData(offer) {
    // There may be one by the next visit.
    if (offer === null) limitOffer.invalidate();
  },
});

/** The customer asks for an offer, which may bring one about. An answer without one leaves what there was. */
export async function requestLimitOffer(): Promise<LimitOffer | null> {
  const offer = await new APIService(API_URLS.getLatestCreditOffer, {
    queryParams: { customerInitiated: true },
    validator: offerValidator,
  })
    .sendRequest()
    .catch((error) => {
      limitOffer.forget();
      throw error;
    });
  if (offer) limitOffer.setData(offer);
  return limitOffer.getData() || null;
}

/** By how many percent the limit changes, to two decimals. Nothing grows from no limit by a percentage. */
export function changeInPercent(currentLimit: number, newLimit: number): number | null {
  if (currentLimit <= 0) return null;
  return Math.round(((newLimit - currentLimit) / currentLimit) * 10_000) / 100;
}
