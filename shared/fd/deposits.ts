import { required } from '../../core/errors/basicValidators';
import { objectsAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';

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
export const deposits = createQuery<FdAccount[]>({
  request: () =>
    new APIService(API_URLS.fdDetails, {
      validator: (answer) => required(objectsAt('accountInquiry', answer), 'deposits'),
    }).sendRequest(),
  onData(accounts) {
    // The bank may have made it by the next visit.
    if (accounts.some(({ status }) => status === 'PENDING')) deposits.invalidate();
  },
});
