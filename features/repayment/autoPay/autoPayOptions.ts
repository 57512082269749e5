/*
 * Fetches what the customer can choose for AutoPay and turns the answer into lists plus a default
 * for each choice. `optionsValidator` drops values that the app can't handle, and passes the first
 * method and both defaults through `required`.
 */
import { required } from '../../../core/errors/basicValidators';
import { arrayAt, numberAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { AutoPayMethodConfig } from '../../../shared/repayment/autoPay/AutoPayMethodConfig';
import type { DebitType } from '../../../shared/repayment/autoPay/Mandate';

const isDebitType = (value: unknown): value is DebitType => value === 'TAD' || value === 'MAD';

function optionsValidator(answer: unknown) {
  // A missing `methodCode` is looked up as 0, and a code without a mapping gives an empty list,
  // which leaves `required` with no method.
  const methods = AutoPayMethodConfig.codeMapping[numberAt('methodCode', answer) ?? 0] ?? [];
  const debitTypes = (arrayAt('debitTypes', answer) ?? []).filter(isDebitType);
  const debitDays = (arrayAt('debitDays', answer) ?? []).filter((day) => typeof day === 'number');
  // The backend's default counts only if it is also on offer. With days 1 and 3 and a default of
  // 5, the default becomes 1, the first day offered.
  const usualType = stringAt('default.debitType', answer);
  const usualDay = numberAt('default.debitDay', answer);
  return {
    methods: required(methods[0] && methods, 'method'),
    debitTypes,
    debitDays,
    debitType: required(debitTypes.find((type) => type === usualType) ?? debitTypes[0], 'debit type'),
    debitDay: required(debitDays.find((day) => day === usualDay) ?? debitDays[0], 'debit day'),
  };
}

/** Payment methods, amounts and days that the customer can choose for AutoPay, with the defaults. */
export const autoPayOptions = createQuery({
  request: () => new APIService(API_URLS.autoPaySetup, { validator: optionsValidator }).sendRequest(),
});
