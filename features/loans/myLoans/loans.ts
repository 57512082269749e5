import { dataValidator, needed } from '../../../core/errors/basicValidators';
import { checkForKey, recordsAt, textAt } from '../../../core/helpers/lookups';
import { TRANSACTION_TYPES } from '../../../core/records/TRANSACTION_TYPES';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';
import { type Emi, emiOf } from '../../../shared/emi/Emi';

/** A loan on the card, which is paid off as an EMI is. */
export interface LoanInstalment extends Emi {
  /** What it was for, such as "Travel". */
  instalmentName: string;
  effectiveDate?: string;
}

const loanOf = (record: object): LoanInstalment => ({
  ...emiOf(record),
  instalmentName: textAt('instalmentName', record) ?? 'Loan',
  effectiveDate: textAt('effectiveDate', record),
});

/** Who has no loans may get an answer without the list. */
function loansValidator(answer: unknown): LoanInstalment[] {
  if (!checkForKey('installments', dataValidator(answer))[0]) return [];
  return needed(recordsAt('installments', answer), 'installments').map(loanOf);
}

/** The customer's loans, running and closed. */
export const loans = createReading({
  request: () =>
    new APIService(API_URLS.getAllInstallemnts, {
      queryParams: { creditProductId: TRANSACTION_TYPES.PLCC },
      validator: loansValidator,
    }).sendRequest(),
});
