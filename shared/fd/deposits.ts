import { needed } from '../../core/errors/basicValidators';
import { recordsAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createReading } from '../../core/requests/createReading';

interface DayRecord {
  year: number;
  /** 1 to 12. */
  monthValue: number;
  dayOfMonth: number;
}

/** A deposit as the backend answers it. */
export interface FdAccount {
  accountNo?: string;
  /** "PENDING" and "FAILED" are being made or couldn't be; anything else is a living deposit. */
  status?: string;
  /** Rupees, as a number or as text. */
  initialDepositAmount?: number | string;
  currentDepositAmount?: number | string;
  maturityAmount?: number | string;
  netInterestRate?: number | string;
  initialFdCreationDate?: DayRecord;
  maturityDate?: DayRecord;
  recentlyRenewed?: boolean;
}

/** The deposits behind the card. */
export const deposits = createReading<FdAccount[]>({
  request: () =>
    new APIService(API_URLS.fdDetails, {
      validator: (answer) => needed(recordsAt('accountInquiry', answer), 'deposits'),
    }).sendRequest(),
  keep(accounts) {
    // The bank may have made it by the next visit.
    if (accounts.some(({ status }) => status === 'PENDING')) deposits.markOld();
  },
});
