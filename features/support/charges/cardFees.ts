import { recordValidator } from '../../../core/errors/basicValidators';
import { numberAt, recordsAt, textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';

export interface Fee {
  token: string;
  name: string;
  detail?: string;
  amount: number | string;
  feeApplicableType: string;
}

const feeOf = (record: unknown, index: number): Fee => ({
  token: textAt('token', record) ?? String(index),
  name: textAt('name', record) ?? '',
  detail: textAt('detail', record),
  amount: numberAt('amount', record) ?? textAt('amount', record) ?? '–',
  feeApplicableType: textAt('feeApplicableType', record) ?? '',
});

/** What the card costs beside interest, in the company's order: shares of an amount, and fixed prices. */
export const cardFees = createReading({
  request: () =>
    new APIService(API_URLS.retrieve_all_fees, {
      validator: recordValidator,
      formatter(answer) {
        const fees = (recordsAt('feeDetails', answer) ?? []).map(feeOf);
        const isShare = ({ feeApplicableType }: Fee) => feeApplicableType === 'PERCENTAGE';
        return { additional: fees.filter(isShare), replacement: fees.filter((fee) => !isShare(fee)) };
      },
    }).sendRequest(),
});
