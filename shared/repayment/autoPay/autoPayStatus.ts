import { dataValidator, needed } from '../../../core/errors/basicValidators';
import { checkForKey, flagAt, numberAt, recordAt, recordsAt, textAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';
import type { Mandate, MandateEntry } from './Mandate';

type Details = Record<string, unknown>;

function mandateOf(record: Details): Mandate {
  const text = (name: string) => textAt(name, record);
  const status = text('status') ?? '';
  return {
    mandateId: text('mandateId'),
    // The bank writes it one way, everybody else the other.
    status: status === 'FAILURE' ? 'FAILED' : status,
    bankName: text('bankName'),
    accountnumber: text('accountnumber'),
    ifsc: text('ifsc'),
    vpa: text('vpa'),
    max_amount: amountAt('max_amount', record),
    end_date: text('end_date'),
    debit_type: text('debit_type'),
  };
}

function entryOf(entry: Details): MandateEntry {
  const mandate = recordAt('cardholderRepaymentMandate', entry);
  const debit = recordAt('repaymentRequest', entry);
  const run = recordAt('autopayRunDate', entry);
  return {
    autopayBankActive: flagAt('autopayBankActive', entry),
    autopayRunDate: run && {
      billing_dueDate: textAt('billing_dueDate', run),
      billRunDate: numberAt('billRunDate', run),
      billRunRetryDate: numberAt('billRunRetryDate', run),
    },
    cardholderRepaymentMandate: mandate && mandateOf(mandate),
    repaymentRequest: debit && {
      createdAt: textAt('createdAt', debit),
      amount: amountAt('amount', debit),
      status: textAt('status', debit),
    },
  };
}

/** An answer without the list is one about nobody's mandate. */
function entriesValidator(answer: unknown): MandateEntry[] {
  const [isNamed] = checkForKey('MANDATE_ENACH_STATUS', dataValidator(answer));
  return isNamed ? needed(recordsAt('MANDATE_ENACH_STATUS', answer), 'mandates').map(entryOf) : [];
}

/** The customer's mandates, the present one first. */
export const autoPayStatus = createReading({
  request: () => new APIService(API_URLS.autoPayStatus, { validator: entriesValidator }).sendRequest(),
});
