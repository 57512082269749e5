import { formatDate } from '../../core/helpers/dates';
import { on, reply } from '../handlers';
import { paise } from '../records/bill';
import { type CategorySpend, fiveXSummary, spentOn } from '../records/fiveX';
import { redeem } from '../records/ledger';
import type { Person } from '../records/person';
import { listedTransaction, pointsFor } from '../records/transaction';
import { oldCardOf } from './oldCards';

// What a customer's points are, and what they pay.

export const balanceOfPoints = (person: Person) => ({
  rewardPointsBalance: person.rewardPoints,
  rewardPoint: person.rewardPoints,
  relationshipRewardBalances: person.product.relationshipLevel === 0 ? person.rewards.members : [],
});

on('fetchRewardPointsBalance', 'GET', ({ person }) => balanceOfPoints(person));

on('getRewardRedemptionToken', 'GET', () => ({ tokens: [{ amount: 50 }, { amount: 100 }, { amount: 500 }] }));

on('getAllRedeemableTransactions', 'GET', ({ person }) => ({
  transactionDetails: {
    transactionsSummary: person.transactions
      .filter(({ type, repayment }) => type === 'debit' && !repayment)
      .map(({ transactionId, amount, redeemed, category, merchant, state }) => ({
        ...{ transactionId, amount, redeemed, category, merchant, state },
        merchantLogo: '',
      })),
  },
}));

/** Pays off what the card holder owes. Answers why not. */
function spend(
  person: Person,
  points: number,
  displayText: string,
  member?: Person['rewards']['members'][number],
) {
  if (!(points > 0)) return reply(400);
  if (person.outstanding < points / 10) return reply(412);
  if ((member?.rewardPointsBalance ?? person.rewardPoints) < points) return reply(417);
  redeem(person, points, displayText, member);
  return reply(200, {});
}

on<{ points: number }>('redeemCustomPointsV3', 'POST', ({ person, body }) =>
  spend(person, body.points, 'Paid off the bill'),
);

on('redeemTransaction', 'GET', ({ person, tail }) => {
  const bought = person.transactions.find(({ transactionId }) => transactionId === tail);
  if (!bought) return reply(404);
  if (bought.redeemed) return reply(400);
  const answer = spend(person, paise(bought.amount) / 10, `Paid for ${bought.merchant}`);
  if (answer.status === 200) Object.assign(bought, { redeemed: true, eligibleForRedemption: false });
  return answer;
});

interface MembersPoints {
  originatorRealId: string;
  pointsBearerRealId: string;
  points: number;
}
on<MembersPoints>('familyRedeemAddOnPoints', 'POST', ({ person, body }) => {
  const member = person.rewards.members.find(({ realId }) => realId === body.pointsBearerRealId);
  if (!member || body.originatorRealId !== person.cardHolderToken) return reply(403);
  return spend(person, body.points, `Paid with the points of ${member.firstName}`, member);
});

const monthOf = (date: string) => date.slice(0, 7);

on('transactions_v2', 'GET', ({ person, tail, query, headers }) => {
  if (tail !== 'list') return reply(404);
  const month = monthOf(query.get('startDate') ?? '');
  const members = query.get('filterRealIds')?.split(',');
  return {
    transactions: (oldCardOf(person, headers)?.transactions ?? person.transactions)
      .filter(({ transactionDateTime }) => monthOf(transactionDateTime) === month)
      .map((bought) => ({
        ...listedTransaction(bought),
        totalPointsEarned: bought.type === 'debit' ? pointsFor(bought) : 0,
        cardHolder: bought.spender ?? { firstName: person.firstName, realId: person.cardHolderToken },
      }))
      .filter(({ cardHolder }) => !members || members.includes(cardHolder.realId)),
  };
});

on('bonusPoint', 'GET', ({ person, query }) => {
  const month = monthOf(query.get('startDate') ?? '');
  const rows = person.rewards.bonuses.filter(({ date }) => monthOf(date) === month);
  return rows.length > 0 ? { bonusRewardsHistory: [{ bonusData: { BONUS: rows } }] } : {};
});

on('fivexHistory', 'GET', ({ person }) => ({
  liveMonthlyBonusBoost: person.rewards.bonuses.length > 0 ? [fivexMonth()] : [],
}));
function fivexMonth() {
  const today = new Date();
  return {
    originalMonth: formatDate(today, 'MMMM').toUpperCase(),
    originalYear: today.getFullYear(),
    liveBoostData: [{ bonusType: '5X Bonus', category: 'Shopping', bonusPoints: 480, status: 'pending' }],
  };
}

on('redemptionHistory', 'GET', ({ person }) => ({ redemptionHistory: person.rewards.used }));
on('rewardPointsBurned', 'GET', ({ person }) => ({ rewardPointsBurned: person.rewards.used }));
on('searchRewardPointsBurned', 'GET', ({ person, query }) => {
  const text = (query.get('key') ?? '').toLowerCase();
  const rewardPointsBurned = person.rewards.used.filter(({ displayText }) =>
    displayText.toLowerCase().includes(text),
  );
  return rewardPointsBurned.length > 0 ? { rewardPointsBurned } : reply(204);
});

on('referralAcitvity', 'GET', ({ person }) => ({
  noReferrals: person.rewards.referrals.length === 0,
  referralActivitiesData:
    person.rewards.referrals.length > 0
      ? { [formatDate(new Date(), 'MMMM YYYY')]: person.rewards.referrals }
      : {},
}));

/** What purchases have brought in a month, by category. */
function summaryOf(person: Person, month: Date) {
  const isThisMonth = month.getMonth() === new Date().getMonth();
  const fixed = person.rewards.fiveX?.[isThisMonth ? 'current' : 'previous'];
  return { ...balanceOfPoints(person), ...fiveXSummary(fixed ?? spendsIn(person, month), month) };
}

function spendsIn(person: Person, month: Date): CategorySpend[] {
  const byCategory = new Map<string, CategorySpend>();
  for (const bought of person.transactions) {
    if (bought.type !== 'debit' || monthOf(bought.transactionDateTime) !== formatDate(month, 'YYYY-MM'))
      continue;
    const { category } = bought;
    const { spent, points } = byCategory.get(category) ?? spentOn(category, 0);
    const sum = { category, spent: spent + bought.amount, points: points + pointsFor(bought), cap: 0 };
    byCategory.set(category, sum);
  }
  return [...byCategory.values()];
}

on('rewardPointsSummary', 'GET', ({ person, query }) =>
  summaryOf(person, new Date(Number(query.get('year')), Number(query.get('month')) - 1, 1)),
);
on('categoryWiseRewards', 'GET', ({ person, query }) => {
  const month = new Date();
  if (query.get('range') === 'PREVIOUS') month.setDate(0);
  return summaryOf(person, month);
});
on('rewardBonusDetails', 'GET', ({ person }) =>
  person.rewards.bonuses.length > 0 ? { bonusPoints: 480, status: 'CREDITED' } : reply(204),
);
