import { listValidator } from '../../../../core/errors/basicValidators';
import { textAt } from '../../../../core/helpers/lookups';
import { amountAt } from '../../../../core/helpers/money';
import { oncePer } from '../../../../core/helpers/oncePer';
import { API_URLS } from '../../../../core/requests/API_URLS';
import { createReading } from '../../../../core/requests/createReading';
import { SubscriptionApiService } from '../../../../shared/subscriptions/mandates/SubscriptionApiService';

/** What one debit took. It may name another merchant than its mandate. */
export interface PastDebit {
  payment_captured_at?: string;
  payment_amount?: number;
  merchant?: string;
  merchantLogo?: string;
  category?: string;
}

const pastDebitOf = (record: unknown): PastDebit => ({
  payment_captured_at: textAt('payment_captured_at', record),
  payment_amount: amountAt('payment_amount', record),
  merchant: textAt('merchant', record),
  merchantLogo: textAt('merchantLogo', record),
  category: textAt('category', record),
});

/** Of one mandate, by its id. */
export const mandateHistory = oncePer((mandateId: string) =>
  createReading({
    request: () =>
      new SubscriptionApiService(API_URLS.getSubscriptionHistory, {
        queryParams: { mandateId },
        validator: (answer) => listValidator(answer).map(pastDebitOf),
      }).sendRequest(),
  }),
);
