import { recordValidator, required } from '../../../core/errors/basicValidators';
import { formatDateToDayOfMonthAndMonthName } from '../../../core/helpers/dates';
import { numberAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

type LimitOffer = Record<string, unknown>;

/** Returns the offered credit limit, or null if there is no offer. */
export const approvedLimitOf = (offer: unknown): number | null =>
  numberAt('creditLimit.approvedOffer', offer) ?? null;

/** Returns the last day of the offer, for example "5 March", or "" if the offer has no expiry date. */
export const lastDayOf = (offer: unknown): string => {
  const day = stringAt('creditLimit.expiryDate', offer);
  return day ? formatDateToDayOfMonthAndMonthName(day) : '';
};

/** Returns null if the response contains no limit. */
function offerValidator(answer: unknown): LimitOffer | null {
  const offer = recordValidator(answer);
  return approvedLimitOf(offer) === null ? null : offer;
}

/** Offer of a new credit limit. Null if there is no offer yet, false if the backend refuses to make one. */
export const limitOffer = createQuery<LimitOffer | false | null>({
  request: () =>
    new APIService<LimitOffer | false | null>(API_URLS.getLatestCreditOffer, {
      validator: offerValidator,
      // Only a 4xx status means that there is no offer. Server errors reject.
      handleErrorResp: (_, { status }) => required(status < 500 ? false : undefined, 'limit offer'),
    }).sendRequest(),
  onData(offer) {
    // Refetches on the next visit, because an offer may exist by then.
    if (offer === null) limitOffer.invalidate();
  },
});

/** Requests a new offer for the customer. If the response has no offer, the previous offer is kept. */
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

/**
 * Returns the change of the limit in percent, rounded to two decimals. Returns null if the current limit is 0, because
 * the change can't be calculated.
 */
export function changeInPercent(currentLimit: number, newLimit: number): number | null {
  if (currentLimit <= 0) return null;
  return Math.round(((newLimit - currentLimit) / currentLimit) * 10_000) / 100;
}
