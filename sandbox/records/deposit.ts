/** The deposit behind a secured card, from the day on which the bank asks for it. */
export interface Deposit {
  /** The bank's proposal, until the applicant has confirmed an amount. */
  amount: number;
  isConfirmed: boolean;
  /** Nothing is left to pay. */
  isPaid: boolean;
  smallest: number;
  largest: number;
  /** Percent a year. */
  interestRate: number;
  tenureYears: number;
  /** Why the bank wants it. */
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

/** A customer who puts more aside gets more for each rupee. */
const steps = [
  { from: 100_000, percent: 150 },
  { from: 50_000, percent: 125 },
  { from: 0, percent: 110 },
];
const percentFor = (amount: number) => steps.find(({ from }) => amount >= from)?.percent ?? 0;

export const limitFor = (amount: number): number => (amount * percentFor(amount)) / 100;

/** What the backend says of an amount, also of one that it wouldn't take: the app asks so to learn the bounds. */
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
