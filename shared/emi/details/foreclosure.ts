import { required } from '../../../core/errors/basicValidators';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { amountOrNaN } from '../amounts';
import type { Emi } from '../Emi';

/** Costs of closing an EMI now. */
export interface Foreclosure {
  /** Amount that is added to the next bill. */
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

/** Forecloses an EMI. If `dryRun` is true, only fetches the costs and doesn't foreclose anything. */
export const forecloseEmi = ({ loanReferenceNumStr }: Emi, dryRun: boolean): Promise<Foreclosure> =>
  new APIService(API_URLS.plccForeclosure, {
    method: 'POST',
    queryParams: { dryRun },
    body: { instalmentRefNum: loanReferenceNumStr, closureType: 2 },
    validator: foreclosureOf,
  }).sendRequest();
