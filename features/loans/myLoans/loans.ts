import { stringAt } from '../../../core/helpers/lookups';
import { TRANSACTION_TYPES } from '../../../core/records/TRANSACTION_TYPES';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { type Emi, emiOf } from '../../../shared/emi/Emi';
import { instalmentsIn } from '../../../shared/emi/emis';

/** Loan on the card, which is repaid in EMIs. */
export interface LoanInstalment extends Emi {
  /** Purpose of the loan, such as "Travel". */
  instalmentName: string;
  effectiveDate?: string;
}

const loanOf = (record: object): LoanInstalment => ({
  ...emiOf(record),
  instalmentName: stringAt('instalmentName', record) ?? 'Loan',
  effectiveDate: stringAt('effectiveDate', record),
});

/** Fetches the customer's active and closed loans. */
export const loans = createQuery({
  request: () =>
    new APIService(API_URLS.getAllInstallemnts, {
      queryParams: { creditProductId: TRANSACTION_TYPES.PLCC },
      validator: (answer) => instalmentsIn(answer).map(loanOf),
    }).sendRequest(),
});
