import { sumOf } from './bill';
import { dayRecord, daysFromNow, monthsAfter } from './dates';

/** Money that lies at the bank behind a card. */
export interface FixedDeposit {
  accountNo: string;
  /** Not every bank tells it. */
  status?: 'SUCCESS' | 'PENDING' | 'FAILED';
  /** Rupees: when it was made, and with what was added since. */
  initial: number;
  current: number;
  /** Percent a year. */
  interestRate: number;
  madeOn: string;
  recentlyRenewed?: boolean;
}

export const fixedDeposit = ({ initial = 50_000, ...details }: Partial<FixedDeposit> = {}): FixedDeposit => ({
  accountNo: 'FD-1',
  initial,
  current: initial,
  interestRate: 7,
  madeOn: daysFromNow(-90),
  ...details,
});

export const isLiving = ({ status = 'SUCCESS' }: FixedDeposit): boolean => status === 'SUCCESS';

/** What it comes to after a year. */
const maturityOf = ({ current, interestRate }: FixedDeposit): number =>
  Math.round(current * (100 + interestRate)) / 100;

/** What all of them come to. */
export const worthOf = (deposits: readonly FixedDeposit[]): number =>
  sumOf(...deposits.filter(isLiving).map(maturityOf));

/** As the bank lists it; some amounts are texts. */
export const listedDeposit = (deposit: FixedDeposit) => ({
  accountNo: deposit.accountNo,
  status: deposit.status,
  initialDepositAmount: deposit.initial.toFixed(2),
  currentDepositAmount: deposit.current,
  ...(isLiving(deposit) && {
    maturityAmount: maturityOf(deposit).toFixed(2),
    maturityDate: dayRecord(monthsAfter(deposit.madeOn, 12)),
  }),
  netInterestRate: deposit.interestRate,
  initialFdCreationDate: dayRecord(deposit.madeOn),
  recentlyRenewed: deposit.recentlyRenewed ?? false,
});
