import { sumOf } from './bill';
import { dayRecord, daysFromNow, monthsAfter } from './dates';

export interface FixedDeposit {
  accountNo: string;
  /** Status of the deposit. Undefined if the bank doesn't return a status. */
  status?: 'SUCCESS' | 'PENDING' | 'FAILED';
  /** Amount at the start of the deposit, in rupees. `current` is the present amount, including top-ups. */
  initial: number;
  current: number;
  /** Interest rate in percent per year. */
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

/** Returns the value of a fixed deposit after one year, in rupees. */
const maturityOf = ({ current, interestRate }: FixedDeposit): number =>
  Math.round(current * (100 + interestRate)) / 100;

/** Returns the total value of the active deposits after one year, in rupees. */
export const worthOf = (deposits: readonly FixedDeposit[]): number =>
  sumOf(...deposits.filter(isLiving).map(maturityOf));

/** Returns a fixed deposit in the bank's format, in which some amounts are strings. */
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
