import { createRecord } from '../../core/records/createRecord';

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

/** The customer's deposits once they are loaded, and what a deposit may amount to, in whole rupees. */
export const FdDetailsState = createRecord(() => ({
  data: null as FdAccount[] | null,
  config: {
    onboarding: { FD_MINIMUM: 5000, FD_MAXIMUM: 100_000, FD_SELECTION: [5000, 10_000, 20_000, 50_000] },
    topUp: { FD_MINIMUM: 2000, FD_MAXIMUM: 100_000, FD_SELECTION: [2000, 10_000, 50_000] },
    metalStatus: { isVisible: true, amountRequiredToUnlock: 50_000 },
  },
}));
