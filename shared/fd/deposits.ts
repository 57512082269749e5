import { required } from '../../core/errors/basicValidators';
import { objectsAt } from '../../core/helpers/lookups';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';

interface DayRecord {
  year: number;
  /** 1 for January, 12 for December. */
  monthValue: number;
  dayOfMonth: number;
}

/** Fixed deposit, as the backend returns it. */
export interface FdAccount {
  accountNo?: string;
  /**
   * "PENDING" while the bank opens the deposit, "FAILED" if it wasn't opened. Every other value means that the deposit
   * is active.
   */
  status?: string;
  /** Amounts in rupees, as numbers or strings. */
  initialDepositAmount?: number | string;
  currentDepositAmount?: number | string;
  maturityAmount?: number | string;
  netInterestRate?: number | string;
  initialFdCreationDate?: DayRecord;
  maturityDate?: DayRecord;
  recentlyRenewed?: boolean;
}

/** Fixed deposits that secure the card. */
export const deposits = createQuery<FdAccount[]>({
  request: () =>
    new APIService(API_URLS.fdDetails, {
      validator: (answer) => required(objectsAt('accountInquiry', answer), 'deposits'),
    }).sendRequest(),
  onData(accounts) {
    // Refetches the deposits on the next visit, because the bank may have opened the pending deposit by then.
    if (accounts.some(({ status }) => status === 'PENDING')) deposits.invalidate();
  },
});
