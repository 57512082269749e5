import { required } from '../../../core/errors/basicValidators';
import { idAt, stringAt } from '../../../core/helpers/lookups';
import { readBase64 } from '../../../core/helpers/readBase64';
import { TRANSACTION_TYPES } from '../../../core/records/TRANSACTION_TYPES';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import type { LoanPlan } from '../../../shared/loans/loanOffer';
import type { LoanTerms } from './LoanTerms';

/**
 * Loan that the customer must confirm on the payment gateway's page. Until then, the card isn't charged and no money is
 * paid out.
 */
interface CreatedLoan {
  emiId: string;
  html: string;
}

/**
 * Result if the backend refuses the loan. `refusal` is the backend's message for the customer. Undefined if there is no
 * message.
 */
interface RefusedLoan {
  refusal: string | undefined;
}

const requestOf = (plan: LoanPlan, terms: LoanTerms) => ({
  creditProductId: TRANSACTION_TYPES.PLCC,
  amount: terms.selectedAmount,
  tenure: terms.selectedTenure,
  category: terms.selectedCategory,
  bankUID: terms.account.uid,
  planId: plan.planId,
  segmentUid: plan.segmentUid,
  instalmentConversionType: 1,
  instalmentType: 1,
  source: 'PLCC',
  tenureUnit: terms.tenureUnit,
  planUid: plan.planUid,
});

export const createLoan = (plan: LoanPlan, terms: LoanTerms): Promise<CreatedLoan | RefusedLoan> =>
  new APIService<CreatedLoan | RefusedLoan>(API_URLS.createPlccIntent, {
    method: 'POST',
    body: requestOf(plan, terms),
    validator: (answer) => ({
      emiId: required(idAt('emiId', answer), 'emiId'),
      html: required(readBase64(required(stringAt('response', answer), 'response')) || undefined, 'page'),
    }),
    // Server errors (status 500 and higher) contain technical messages, which customers shouldn't see.
    handleErrorResp: (answer, { status }) => ({
      refusal: status < 500 ? stringAt('message', answer) : undefined,
    }),
  }).sendRequest();
