/*
 * Loads the card's fees and sorts them into percentage fees and fixed fees, filling gaps in the
 * records so that they can still be displayed.
 */
import { recordValidator } from '../../../core/errors/basicValidators';
import { numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';

export interface Fee {
  token: string;
  name: string;
  detail?: string;
  amount: number | string;
  feeApplicableType: string;
}

/**
 * An amount may be a number or a text, and a dash stands in if it is neither. The position
 * replaces a missing token; as it is counted before the split, the third record gets "2" in
 * whichever list it lands.
 */
const feeOf = (record: unknown, index: number): Fee => ({
  token: stringAt('token', record) ?? String(index),
  name: stringAt('name', record) ?? '',
  detail: stringAt('detail', record),
  amount: numberAt('amount', record) ?? stringAt('amount', record) ?? '–',
  feeApplicableType: stringAt('feeApplicableType', record) ?? '',
});

/** Fees of the card, without the interest rate. Percentage fees and fixed fees are in separate lists. */
export const cardFees = createQuery({
  request: () =>
    new APIService(API_URLS.retrieve_all_fees, {
      validator: recordValidator,
      formatter(answer) {
        const fees = (objectsAt('feeDetails', answer) ?? []).map(feeOf);
        const isShare = ({ feeApplicableType }: Fee) => feeApplicableType === 'PERCENTAGE';
        // A fee without a type has an empty string there, so it lands in `replacement`.
        return { additional: fees.filter(isShare), replacement: fees.filter((fee) => !isShare(fee)) };
      },
    }).sendRequest(),
});
