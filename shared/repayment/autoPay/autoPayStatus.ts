import { dataValidator, required } from '../../../core/errors/basicValidators';
import {
  booleanAt,
  checkForKey,
  numberAt,
  objectAt,
  objectsAt,
  stringAt,
} from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { createSessionStore } from '../../../core/stores/createSessionStore';
import type { AutoDebit, Mandate, MandateEntry } from './Mandate';

type Details = Record<string, unknown>;

function mandateOf(record: Details): Mandate {
  const text = (name: string) => stringAt(name, record);
  const status = text('status') ?? '';
  return {
    mandateId: text('mandateId'),
    // Replaces "FAILURE", which banks send, by "FAILED".
    status: status.toUpperCase() === 'FAILURE' ? 'FAILED' : status,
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
  const mandate = objectAt('cardholderRepaymentMandate', entry);
  const debit = objectAt('repaymentRequest', entry);
  const run = objectAt('autopayRunDate', entry);
  return {
    autopayBankActive: booleanAt('autopayBankActive', entry),
    autopayRunDate: run && {
      billing_dueDate: stringAt('billing_dueDate', run),
      billRunDate: numberAt('billRunDate', run),
      billRunRetryDate: numberAt('billRunRetryDate', run),
    },
    cardholderRepaymentMandate: mandate && mandateOf(mandate),
    repaymentRequest: debit && {
      createdAt: stringAt('createdAt', debit),
      amount: amountAt('amount', debit),
      status: stringAt('status', debit),
    },
  };
}

/**
 * Returns the mandates in a response. Returns an empty list if the list is missing, because the backend leaves it out
 * for customers without a mandate.
 */
function entriesValidator(answer: unknown): MandateEntry[] {
  const [isNamed] = checkForKey('MANDATE_ENACH_STATUS', dataValidator(answer));
  return isNamed ? required(objectsAt('MANDATE_ENACH_STATUS', answer), 'mandates').map(entryOf) : [];
}

/**
 * AutoPay debits from the last response that contained any. After AutoPay is deactivated, the backend returns no debits,
 * but the bank may still be processing one.
 */
export const useAutoDebits = createSessionStore<{ debits: readonly AutoDebit[] }>(() => ({ debits: [] }));

/** AutoPay mandates of the customer. The current mandate comes first. */
export const autoPayStatus = createQuery({
  request: () => new APIService(API_URLS.autoPayStatus, { validator: entriesValidator }).sendRequest(),
  onData(entries) {
    const debits = entries.flatMap(({ repaymentRequest }) => repaymentRequest ?? []);
    if (debits.length > 0) useAutoDebits.setState({ debits });
  },
});
