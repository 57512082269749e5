/*
 * Loads the past debits of one mandate. The mandate id becomes a query parameter of the request,
 * and the validator checks that the answer is a list and then turns each record into a
 * `PastDebit`. `memoize` keeps one query per mandate id, so callers asking for the same mandate
 * share its data.
 */
import { listValidator } from '../../../../core/errors/basicValidators';
import { stringAt } from '../../../../core/helpers/lookups';
import { memoize } from '../../../../core/helpers/memoize';
import { amountAt } from '../../../../core/helpers/money';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { createQuery } from '../../../../core/requests/createQuery';
import { SubscriptionApiService } from '../../../../shared/subscriptions/mandates/SubscriptionApiService';

/** Past debit of a mandate. Its merchant may differ from the mandate's merchant. */
export interface PastDebit {
  payment_captured_at?: string;
  payment_amount?: number;
  merchant?: string;
  merchantLogo?: string;
  category?: string;
}

const pastDebitOf = (record: unknown): PastDebit => ({
  payment_captured_at: stringAt('payment_captured_at', record),
  payment_amount: amountAt('payment_amount', record),
  merchant: stringAt('merchant', record),
  merchantLogo: stringAt('merchantLogo', record),
  category: stringAt('category', record),
});

export const mandateHistory = memoize((mandateId: string) =>
  createQuery({
    request: () =>
      new SubscriptionApiService(API_URLS.getSubscriptionHistory, {
        queryParams: { mandateId },
        // Runs only after `listValidator` has accepted the answer. Fields that `pastDebitOf`
        // doesn't copy never reach the page.
        validator: (answer) => listValidator(answer).map(pastDebitOf),
      }).sendRequest(),
  }),
);
