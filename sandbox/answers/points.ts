/*
 * Reads points, bonuses and transactions from the person's records and shapes them for the app's
 * points screens. Three endpoints pay with points, and they all go through spend, which checks the
 * request, calls redeem and reports the result as a status. The history endpoints filter by month,
 * comparing the first seven characters of dates. Bonuses of type FIVE_X are kept apart from other
 * bonuses, and fiveXOf supplies the figures for the bonus that is still pending.
 */
import { formatDate, getFormattedDate } from '../../core/helpers/dates';
import { on, reply } from '../handlers';
import { paise } from '../records/bill';
import { daysFromNow, monthsAfter } from '../records/dates';
import { FIVE_X, fiveXOf } from '../records/fiveX';
import { redeem } from '../records/ledger';
import type { Person } from '../records/person';
import { accountOf, shareOf } from '../records/sharedAccount';
import { listedTransaction, pointsFor } from '../records/transaction';
import { allPeople } from '../state';
import { oldCardOf } from './oldCards';

// Simulates the backend endpoints for reward points: the balance, the history, and paying the bill with points.

/** Returns the customer's add-on card holders who can log in to the sandbox. Each of them has their own points. */
const relativesOf = (person: Person) => allPeople().filter((each) => shareOf(each)?.holder === person);

/**
 * Combines two kinds of add-on card holders: the members recorded in the customer's rewards,
 * listed at relationship level 0, and relatives who are people of their own, whose balance is read
 * from their own record.
 */
const balanceOfPoints = (person: Person) => ({
  rewardPointsBalance: person.rewardPoints,
  rewardPoint: person.rewardPoints,
  relationshipRewardBalances: [
    ...(person.product.relationshipLevel === 0 ? person.rewards.members : []),
    ...relativesOf(person).map(({ firstName, cardHolderToken, rewardPoints }) => ({
      firstName,
      realId: cardHolderToken,
      rewardPointsBalance: rewardPoints,
    })),
  ],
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

/**
 * Pays a part of the bill with points and returns the response. The response has an error status if the customer can't
 * pay with this number of points.
 */
function spend(
  person: Person,
  points: number,
  displayText: string,
  member?: Person['rewards']['members'][number],
) {
  // Written as a negation so that a missing or non-numeric value is refused too, as well as zero
  // and negative numbers.
  if (!(points > 0)) return reply(400);
  // Ten points pay one unit of the bill, so 500 points need at least 50 outstanding. Paying more
  // than is owed gives status 412.
  if (accountOf(person).outstanding < points / 10) return reply(412);
  // With a member, that member's balance must cover the points instead of the customer's own.
  // Status 417 means that the balance is too low.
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
  // Stops a purchase from being paid for twice.
  if (bought.redeemed) return reply(400);
  const answer = spend(person, paise(bought.amount) / 10, `Paid for ${bought.merchant}`);
  // Marks the purchase after spend has succeeded. When spend refuses, the purchase stays unchanged
  // and the customer can try again.
  if (answer.status === 200) Object.assign(bought, { redeemed: true, eligibleForRedemption: false });
  return answer;
});

interface MembersPoints {
  originatorRealId: string;
  pointsBearerRealId: string;
  points: number;
}
// Pays with the points of an add-on card holder. The ID may belong to a relative, who then spends
// from their own record, or to a member in the customer's rewards, in which case spend receives
// the customer and the member. Status 403 is returned if neither is found or if the originator
// isn't the customer making the request.
on<MembersPoints>('familyRedeemAddOnPoints', 'POST', ({ person, body }) => {
  const { originatorRealId, pointsBearerRealId, points } = body;
  const member = person.rewards.members.find(({ realId }) => realId === pointsBearerRealId);
  const relative = relativesOf(person).find(({ cardHolderToken }) => cardHolderToken === pointsBearerRealId);
  const bearer = relative ?? member;
  if (!bearer || originatorRealId !== person.cardHolderToken) return reply(403);
  return spend(relative ?? person, points, `Paid with the points of ${bearer.firstName}`, member);
});

/**
 * Relies on dates that start with year and month: "2027-03-18T12:10:00" gives "2027-03".
 */
const monthOf = (date: string) => date.slice(0, 7);

on('transactions_v2', 'GET', ({ person, tail, query, headers }) => {
  if (tail !== 'list') return reply(404);
  const month = monthOf(query.get('startDate') ?? '');
  // Undefined without the parameter, which means that purchases of all card holders are returned.
  const members = query.get('filterRealIds')?.split(',');
  // Uses the old card's transactions when the request headers name that card, and the current ones
  // otherwise. The filter by member comes after the mapping because it needs cardHolder, which
  // falls back to the customer when a purchase has no spender.
  return {
    transactions: (oldCardOf(person, headers)?.transactions ?? person.transactions)
      .filter(({ transactionDateTime }) => monthOf(transactionDateTime) === month)
      .map((bought) => ({
        ...listedTransaction(bought),
        totalPointsEarned: pointsFor(bought),
        cardHolder: bought.spender ?? { firstName: person.firstName, realId: person.cardHolderToken },
      }))
      .filter(({ cardHolder }) => !members || members.includes(cardHolder.realId)),
  };
});

/** Returns true for bonus points of the 5X bonus, which the app shows in a separate list. */
const isFiveX = ({ bonusType }: Person['rewards']['bonuses'][number]) => bonusType === FIVE_X;

on('bonusPoint', 'GET', ({ person, query }) => {
  const month = monthOf(query.get('startDate') ?? '');
  // Leaves out the 5X bonuses, which fivexHistory returns.
  const rows = person.rewards.bonuses.filter((bonus) => monthOf(bonus.date) === month && !isFiveX(bonus));
  // A month without bonuses gives an empty object, without the bonusRewardsHistory key.
  return rows.length > 0 ? { bonusRewardsHistory: [{ bonusData: { BONUS: rows } }] } : {};
});

on('fivexHistory', 'GET', ({ person }) => {
  const { totalBonusUnlocked } = fiveXOf(person, new Date());
  const pending = { day: daysFromNow(0), rewardPoints: totalBonusUnlocked, status: 'pending' };
  // Moves each date back by a month, because the bonus points of a month are credited in the next month.
  const credited = person.rewards.bonuses
    .filter(isFiveX)
    .map(({ date, ...bonus }) => ({ day: monthsAfter(date, -1), ...bonus }));
  // The pending entry comes first, keeps today's month and is left out when nothing is unlocked.
  // Month and year are both taken from the shifted day, so a bonus credited in January 2027 is
  // listed under December 2026.
  return {
    liveMonthlyBonusBoost: [...(totalBonusUnlocked > 0 ? [pending] : []), ...credited].map(
      ({ day, rewardPoints: bonusPoints, status }) => ({
        originalMonth: formatDate(new Date(day), 'MMMM').toUpperCase(),
        originalYear: Number(day.slice(0, 4)),
        liveBoostData: [{ bonusType: FIVE_X, category: 'Your best two categories', bonusPoints, status }],
      }),
    ),
  };
});

on('redemptionHistory', 'GET', ({ person }) => ({ redemptionHistory: person.rewards.used }));
on('rewardPointsBurned', 'GET', ({ person }) => ({ rewardPointsBurned: person.rewards.used }));
on('searchRewardPointsBurned', 'GET', ({ person, query }) => {
  // A missing key becomes an empty string, which every text includes, so the whole history is
  // returned. Upper and lower case are treated alike.
  const text = (query.get('key') ?? '').toLowerCase();
  const rewardPointsBurned = person.rewards.used.filter(({ displayText }) =>
    displayText.toLowerCase().includes(text),
  );
  return rewardPointsBurned.length > 0 ? { rewardPointsBurned } : reply(204);
});

on('referralAcitvity', 'GET', ({ person: { rewards } }) => {
  // Groups referrals under keys such as "March 2027". A month's list is created at its first
  // referral, so the months keep the order of the referrals.
  const referralActivitiesData: Record<string, object[]> = {};
  for (const { date, ...referral } of rewards.referrals) {
    const month = getFormattedDate({ date, format: 'MMMM YYYY' });
    referralActivitiesData[month] ??= [];
    referralActivitiesData[month].push({
      ...referral,
      date: getFormattedDate({ date, format: 'DD MMMM, YYYY' }),
    });
  }
  return { noReferrals: rewards.referrals.length === 0, referralActivitiesData };
});

/** Returns the points that the customer has earned in a month, by category. */
const summaryOf = (person: Person, month: Date) => ({
  ...balanceOfPoints(person),
  ...fiveXOf(person, month),
});

// The query counts months from 1 but Date counts from 0, so year 2027 and month 3 give March 1,
// 2027.
on('rewardPointsSummary', 'GET', ({ person, query }) =>
  summaryOf(person, new Date(Number(query.get('year')), Number(query.get('month')) - 1, 1)),
);
on('categoryWiseRewards', 'GET', ({ person, query }) => {
  const month = new Date();
  // Day 0 is the last day of the month before: March 31 becomes February 28, or 29 in a leap year.
  // Lowering just the month number would land in March again, because February has no day 31.
  if (query.get('range') === 'PREVIOUS') month.setDate(0);
  return summaryOf(person, month);
});
// Looks for a 5X bonus dated in the current month, and answers with status 204 if none has been
// credited yet.
on('rewardBonusDetails', 'GET', ({ person }) => {
  const last = person.rewards.bonuses.find(
    (bonus) => isFiveX(bonus) && monthOf(bonus.date) === monthOf(daysFromNow(0)),
  );
  return last ? { bonusPoints: last.rewardPoints, status: 'CREDITED' } : reply(204);
});
