/*
 * Asks the backend for the fee and tax on a rent and turns the answer into a quote.
 */
import { required } from '../../../core/errors/basicValidators';
import { amountAt, sumRupees } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

/** Amounts in rupees. */
export interface RentQuote {
  fee: number;
  gst: number;
  totalAmount: number;
}

export const getAmount = (id: string, amount: string): Promise<RentQuote> =>
  new APIService(API_URLS.rentGetAmount, {
    method: 'POST',
    body: { feeRequest: { service: 'RENT', id, amount } },
    validator(answer) {
      // The fee has no fallback, whereas a missing gst counts as 0.
      const fee = required(amountAt('fee', answer), 'fee');
      const gst = amountAt('gst', answer) ?? 0;
      // If the answer has no total, amount "10000", fee 100 and gst 18 give 10118.
      return {
        fee,
        gst,
        totalAmount: amountAt('totalAmount', answer) ?? sumRupees([Number(amount), fee, gst]),
      };
    },
  }).sendRequest();
