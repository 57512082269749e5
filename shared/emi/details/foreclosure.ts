import { required } from '../../../core/errors/basicValidators';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { amountOrNaN } from '../amounts';
import type { Emi } from '../Emi';

/** What it costs to close an EMI now. */
export interface Foreclosure {
  /** Comes with the next bill. */
  foreclosureAmount: number;
  fees: number;
  principal: number;
  interest: number;
}

function foreclosureOf(answer: unknown): Foreclosure {
  const foreclosureAmount = amountOrNaN('foreclosureAmount', answer);
  required(foreclosureAmount > 0 || undefined, 'foreclosureAmount');
  return {
    foreclosureAmount,
    fees: amountOrNaN('fees', answer),
    principal: amountOrNaN('principal', answer),
    interest: amountOrNaN('interest', answer),
  };
}

/** Closes an EMI; a dry run only says what that would cost. */
export const forecloseEmi = ({ loanReferenceNumStr }: Emi, dryRun: boolean): Promise<Foreclosure> =>
  new APIService(API_URLS.plccForeclosure, {
    method: 'POST',
    queryParams: { dryRun },
    body: { instalmentRefNum: loanReferenceNumStr, closureType: 2 },
    validator: foreclosureOf,
  }).sendRequest();
