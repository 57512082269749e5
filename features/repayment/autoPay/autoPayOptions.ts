import { needed } from '../../../core/errors/basicValidators';
import { listAt, numberAt, textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';
import { AutoPayMethodConfig } from '../../../shared/repayment/autoPay/AutoPayMethodConfig';
import type { DebitType } from '../../../shared/repayment/autoPay/Mandate';

const isDebitType = (value: unknown): value is DebitType => value === 'TAD' || value === 'MAD';

function optionsValidator(answer: unknown) {
  const methods = AutoPayMethodConfig.codeMapping[numberAt('methodCode', answer) ?? 0] ?? [];
  const debitTypes = (listAt('debitTypes', answer) ?? []).filter(isDebitType);
  const debitDays = (listAt('debitDays', answer) ?? []).filter((day) => typeof day === 'number');
  const usualType = textAt('default.debitType', answer);
  const usualDay = numberAt('default.debitDay', answer);
  return {
    methods: needed(methods[0] && methods, 'method'),
    debitTypes,
    debitDays,
    debitType: needed(debitTypes.find((type) => type === usualType) ?? debitTypes[0], 'debit type'),
    debitDay: needed(debitDays.find((day) => day === usualDay) ?? debitDays[0], 'debit day'),
  };
}

/** How this customer's bills can be paid by themselves, and what most choose. */
export const autoPayOptions = createReading({
  request: () => new APIService(API_URLS.autoPaySetup, { validator: optionsValidator }).sendRequest(),
});
