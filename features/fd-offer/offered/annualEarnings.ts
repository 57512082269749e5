/** Value of a year's rewards as a fraction of the credit limit. */
const REWARDS_SHARE = 0.0576;

/** Returns the yearly earnings from the deposit's interest and the card's rewards. */
export function annualEarnings(deposit: {
  fdAmount: number;
  multiplier: number;
  interestRate: number;
  tenure: number;
}) {
  const { fdAmount, multiplier, interestRate, tenure } = deposit;
  const creditLimit = (fdAmount * multiplier).toFixed(2);
  const fdInterest = (fdAmount * interestRate * tenure) / 100;
  const rewards = REWARDS_SHARE * Number(creditLimit);
  return { annualEarning: fdInterest + rewards, fdInterest, rewards, creditLimit };
}
