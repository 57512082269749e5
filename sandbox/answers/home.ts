/*
 * Registers request handlers when the module loads, and they answer from the `person` record
 * passed with the call or with fixed values. The module holds no state of its own. A GET here
 * isn't always read-only, because the bill status request can update the bill through
 * `repaymentsOf`.
 */
import { on } from '../handlers';
import { billedSummary } from '../records/bill';
import { dayRecord, daysFromNow } from '../records/dates';
import { upiIdOf } from '../records/person';
import { listedTransaction } from '../records/transaction';
import { repaymentsOf } from './billPage';
import { spendable } from './family';

// Simulates the backend endpoints for the home tab: balance, bill and latest transactions.

on('miniStatement', 'GET', ({ person }) => ({
  transactionDetails: { upiId: upiIdOf(person) },
  transactions: person.transactions.slice(0, 10).map(listedTransaction),
}));

// Fields from `spendable` replace `creditLimit` or `totalBalance` if they share a name, so the
// order of the spread matters.
on('balanceDetails', 'GET', ({ person }) => ({
  creditLimit: person.creditLimit,
  totalBalance: person.outstanding,
  ...spendable(person),
  rewardPointsBalance: person.rewardPoints,
}));

on('customerBillLastStatus', 'GET', ({ person }) => {
  // Call `repaymentsOf` before reading the bill, because `repaymentsOf` updates the bill if a payment has arrived.
  const repayments = repaymentsOf(person);
  // `everNPA` alone selects the card holder status, whatever the amount outstanding.
  return {
    billedSummary: billedSummary(person.bill),
    currentOutstanding: { coTotal: person.outstanding, updatedAt: dayRecord(daysFromNow(0)), repayments },
    latestCurrentOutstanding: { totalBalance: person.outstanding },
    cardHolderStatus: person.bill.everNPA ? { id: 4, status: 'NPA' } : { id: 1, status: 'TRANSACTOR' },
  };
});

// `featureName` must equal the key inside `referralFeatures`. The code derives from the first
// name, so "Asha" gives "ASHA10", and namesakes share a code.
on('referralDashboard', 'GET', ({ person }) => ({
  referralActive: true,
  referralCode: `${person.firstName.toUpperCase()}10`,
  featureName: 'QuorvelReferralRewardsFeature',
  referralFeatures: {
    QuorvelReferralRewardsFeature: {
      quorvelReferralRewardsActive: true,
      quorvelReferralRewardPoints: 1000,
      vynScoreReferralRewardsActive: true,
      vynScoreReferralRewardPoints: 250,
    },
  },
  referralShareText: 'Join me on Quorvel',
}));

on('zetaTokenUrl', 'GET', ({ person }) => ({ token: `swipe-${person.cardHolderToken}` }));
// Ignores the posted body and stores nothing.
on('attribution', 'POST', () => ({}));
