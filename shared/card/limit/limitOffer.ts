import { recordValidator, required } from '../../../core/errors/basicValidators';
import { formatDateToDayOfMonthAndMonthName } from '../../../core/helpers/dates';
import { numberAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

type LimitOffer = Record<string, unknown>;

export const approvedLimitOf = (offer: unknown): number | null =>
  numberAt('creditLimit.approvedOffer', offer) ?? null;

export const isLowerLimit = (newLimit: number | null, currentLimit: number | null): boolean =>
  newLimit !== null && currentLimit !== null && newLimit < currentLimit;

/** Returns the last day of the offer, for example "5 March", or "" if the offer has no expiry date. */
export const lastDayOf = (offer: unknown): string => {
  const day = stringAt('creditLimit.expiryDate', offer);
  return day ? formatDateToDayOfMonthAndMonthName(day) : '';
};

/** Returns null if the response contains no new credit limit. */
function offerValidator(answer: unknown): LimitOffer | null {
  const offer = recordValidator(answer);
  return approvedLimitOf(offer) === null ? null : offer;
}

/** Offer for a new credit limit. Null if there is no offer yet, false if the backend has refused the request. */
export const limitOffer = createQuery<LimitOffer | false | null>({
  request: () =>
    new APIService<LimitOffer | false | null>(API_URLS.getLatestCreditOffer, {
      validator: offerValidator,
      // A 4xx status means that the customer gets no offer. For server errors, the query fails.
      handleErrorResp: (_, { status }) => required(status < 500 ? false : undefined, 'limit offer'),
    }).sendRequest(),
  onData(offer) {
    // If there is no offer, the query is fetched again on the next visit, because the customer may have an offer by
    // then.
    if (offer === null) limitOffer.invalidate();
  },
});

/** Asks the backend to calculate a new offer. If the response contains no offer, the earlier offer stays valid. */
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
 * Returns the change of the credit limit in percent, rounded to two decimals. Null if the current limit is 0, because
 * the percentage can't be calculated.
 */
export function changeInPercent(currentLimit: number, newLimit: number): number | null {
  if (currentLimit <= 0) return null;
  return Math.round(((newLimit - currentLimit) / currentLimit) * 10_000) / 100;
}
