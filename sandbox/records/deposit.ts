/** Fixed deposit that the bank requires from an applicant to secure the card. */
export interface Deposit {
  /** Amount in rupees. The bank suggests an amount, which the applicant can change. */
  amount: number;
  isConfirmed: boolean;
  isPaid: boolean;
  smallest: number;
  largest: number;
  /** Interest rate in percent per year. */
  interestRate: number;
  tenureYears: number;
  reason: 'metalDeclined' | 'metalNonServiceable';
  cohortCodes: string[];
  nominee?: { relation: string; name: string; dateOfBirth: string };
}

export const deposit = (details: Partial<Deposit> = {}): Deposit => ({
  amount: 20000,
  isConfirmed: false,
  isPaid: false,
  smallest: 5000,
  largest: 100000,
  interestRate: 6.5,
  tenureYears: 1,
  reason: 'metalDeclined',
  cohortCodes: ['C:KYCDN'],
  ...details,
});

/** Credit limit as a percentage of the deposit. The percentage increases with the amount of the deposit. */
const steps = [
  { from: 100_000, percent: 150 },
  { from: 50_000, percent: 125 },
  { from: 0, percent: 110 },
];
const percentFor = (amount: number) => steps.find(({ from }) => amount >= from)?.percent ?? 0;

export const limitFor = (amount: number): number => (amount * percentFor(amount)) / 100;

/**
 * Returns the terms of a fixed deposit. They are also returned if `amount` isn't allowed, because they tell the app
 * which amounts are allowed.
 */
export const priceOf = (
  { interestRate, tenureYears, smallest, largest }: Deposit,
  amount: number,
): Record<string, number | boolean> => ({
  interestRate,
  multiplier: percentFor(amount) / 100,
  maxMultiplier: steps[0].percent / 100,
  creditLimit: limitFor(amount),
  tenureYears,
  autoRenewal: true,
  minFdAmount: smallest,
  maxFdAmount: largest,
});

export const isTaken = ({ smallest, largest }: Deposit, amount: number): boolean =>
  amount >= smallest && amount <= largest && amount % 100 === 0;
