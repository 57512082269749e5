/** What the rewards of a year come to, as a share of the credit limit. */
const REWARDS_SHARE = 0.0576;

/** What the deposit and a card that is used bring in a year. */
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
