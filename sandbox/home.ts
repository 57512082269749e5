/*
 * Answers the requests of the first home tab from the record of the signed-in person. Handlers are
 * registered when this module loads, but read the person at each request, so a changed balance or
 * bill shows in the next response. Several responses repeat the same amounts and share
 * `availableOf` and `billedSummary` to stay in agreement. `availableOf` subtracts in paise and
 * divides by 100 at the end, which avoids rounding errors of decimal rupees.
 */
import { on } from './handlers';
import { billedSummary, paise } from './records/bill';
import { dayRecord, daysFromNow } from './records/dates';
import type { Person } from './records/person';
import { listedTransaction } from './records/transaction';

// The first home tab: money, bill, offers, messages.

const availableOf = (person: Person) => (paise(person.creditLimit) - paise(person.outstanding)) / 100;

// Returns at most the first ten transactions, in their stored order. The UPI ID comes from the
// first name, so "Neha" gets "neha@qv".
on('miniStatement', 'GET', ({ person }) => ({
  transactionDetails: {
    upiId: `${person.firstName.toLowerCase()}@qv`,
    creditLimit: person.creditLimit,
    availableBalance: availableOf(person),
    monthlyAmountLimit: person.creditLimit,
  },
  transactions: person.transactions.slice(0, 10).map(listedTransaction),
}));

on('balanceDetails', 'GET', ({ person }) => ({
  creditLimit: person.creditLimit,
  totalBalance: person.outstanding,
  availableBalance: availableOf(person),
  monthlyAmountLimit: person.creditLimit,
  rewardPointsBalance: person.rewardPoints,
}));

// The outstanding amount is sent twice, in two shapes, and both must come from the same field. The
// update date is always today, because it is computed for each request.
on('customerBillLastStatus', 'GET', ({ person }) => ({
  billedSummary: billedSummary(person.bill),
  currentOutstanding: { coTotal: person.outstanding, updatedAt: dayRecord(daysFromNow(0)) },
  latestCurrentOutstanding: { totalBalance: person.outstanding },
  cardHolderStatus: { id: 1, status: 'TRANSACTOR' },
}));

on('repaymentSttleSummry', 'GET', () => ({ resultLong: { showSettement: false, showMessage: false } }));
on('repaymentOffer', 'GET', ({ person }) => ({
  offers: {},
  offersCount: 0,
  billDetails: { billedSummary: billedSummary(person.bill) },
}));
// Eligibility depends on `tad` alone: with 0 the plan is refused, and any amount above 0 makes the
// whole of it eligible.
on('getPlanDetailsBalance', 'GET', ({ person }) => ({
  data: {
    maxEligibleAmt: person.bill.tad,
    eligible: person.bill.tad > 0,
    downPaymentType: 'MAD',
    downPaymentAmt: person.bill.mad,
  },
}));
on('getIntent', 'GET', () => []);
// Reward points decide who gets an offer. With points, a limit of 100,000 leads to an offer of
// 150,000; with none, the response is an empty object.
on('getLatestCreditOffer', 'GET', ({ person }) =>
  person.rewardPoints > 0 ? { creditLimit: { approvedOffer: person.creditLimit + 50000 } } : {},
);

// `featureName` has to equal the key inside `referralFeatures`, since it names the entry there.
// The code for "Neha" is "NEHA10".
on('referralDashboard', 'GET', ({ person }) => ({
  referralActive: true,
  referralCode: `${person.firstName.toUpperCase()}10`,
  featureName: 'QuorvelReferralRewardsFeature',
  referralFeatures: { QuorvelReferralRewardsFeature: {} },
  referralShareText: 'Join me on Quorvel',
}));

on('familyList', 'GET', ({ person }) => ({
  activeRelationships: [],
  newFamilyMembersAllowed: true,
  familyScreenToBeShown: true,
  addOnMembersCount: 0,
  primaryCardholderName: `${person.firstName} ${person.lastName}`,
}));

on('inboxNotificationStatus', 'GET', ({ person }) => ({
  pending: person.inbox.some((message) => !message.read),
}));
on('inboxNotifications', 'GET', ({ person }) => ({ inboxNotificationResult: { response: person.inbox } }));
on('updateInboxNotificationStatus', 'POST', ({ person }) => {
  for (const message of person.inbox) message.read = true;
  return {};
});

on('getSuggestedActions', 'GET', () => []);
on('festCampaign', 'GET', () => ({ campaignList: [] }));
on('fetchDashboardButtons', 'GET', () => ({ data: [] }));
on('getTickingDealsOffers', 'GET', () => ({ activatedOffers: [], offers: [] }));
// Built from the card holder's token, so the same person gets the same value at each request.
on('zetaTokenUrl', 'GET', ({ person }) => ({ token: `swipe-${person.cardHolderToken}` }));
on('attribution', 'POST', () => ({}));
