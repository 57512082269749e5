import { needed } from '../../../core/errors/basicValidators';
import { numberAt, recordAt, recordsAt, textAt } from '../../../core/helpers/lookups';
import { REWARD_SUMMARY_DATA } from '../../../core/records/REWARD_SUMMARY_DATA';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';

/** An add-on member whose points the card holder may spend. */
interface PointsMember {
  firstName: string;
  realId: string;
  rewardPointsBalance: number;
}

const balanceValidator = (answer: unknown) => ({
  ...needed(recordAt('', answer), 'record'),
  rewardPointsBalance: needed(numberAt('rewardPointsBalance', answer), 'rewardPointsBalance'),
});

/** The customer's points and those of the family. Screens read them from the shared cells. */
export const pointsBalance = createReading({
  request: () =>
    new APIService(API_URLS.fetchRewardPointsBalance, { validator: balanceValidator }).sendRequest(),
  keep(balance) {
    const { rewardSummary, balanceRewardPoints } = REWARD_SUMMARY_DATA;
    // What the month's summary says besides stays.
    rewardSummary[0] = { ...rewardSummary[0], ...balance };
    balanceRewardPoints[0] = balance.rewardPointsBalance;
  },
});

export const toHundredths = (amount: number) => Math.round(amount * 100) / 100;

/** Points that the company has just given or taken show at once; a balance that isn't known stays unknown. */
export function movePoints(points: number): void {
  const { balanceRewardPoints } = REWARD_SUMMARY_DATA;
  if (balanceRewardPoints[0] !== null) balanceRewardPoints[0] = toHundredths(balanceRewardPoints[0] + points);
}

/** The members that a summary of points lists; one without a name, an id or a balance is left out. */
export const membersIn = (summary: unknown): PointsMember[] =>
  (recordsAt('relationshipRewardBalances', summary) ?? []).flatMap((record) => {
    const firstName = textAt('firstName', record);
    const realId = textAt('realId', record);
    const rewardPointsBalance = numberAt('rewardPointsBalance', record);
    return firstName && realId && rewardPointsBalance !== undefined
      ? { firstName, realId, rewardPointsBalance }
      : [];
  });
