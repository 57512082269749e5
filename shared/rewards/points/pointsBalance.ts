import { recordValidator, required } from '../../../core/errors/basicValidators';
import { numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { billQueries } from '../../cardBill/billQueries';

/** Family member with an add-on card, whose reward points the main card holder can spend. */
interface PointsMember {
  firstName: string;
  realId: string;
  rewardPointsBalance: number;
}

/** Parses a family member. Returns an empty list if the name, the id or the number of points is missing. */
function memberOf(record: unknown): PointsMember[] {
  const firstName = stringAt('firstName', record);
  const realId = stringAt('realId', record);
  const rewardPointsBalance = numberAt('rewardPointsBalance', record);
  return firstName && realId && rewardPointsBalance !== undefined
    ? [{ firstName, realId, rewardPointsBalance }]
    : [];
}

const balanceValidator = (answer: unknown) => ({
  ...recordValidator(answer),
  rewardPointsBalance: required(numberAt('rewardPointsBalance', answer), 'rewardPointsBalance'),
  relationshipRewardBalances: (objectsAt('relationshipRewardBalances', answer) ?? []).flatMap(memberOf),
});

/** Query for the reward points of the customer and of family members with add-on cards. */
export const pointsBalance = createQuery({
  request: () =>
    new APIService(API_URLS.fetchRewardPointsBalance, { validator: balanceValidator }).sendRequest(),
});
// Refetches the reward points whenever the bill is refetched, because every purchase changes both.
billQueries.push(pointsBalance);

export const toHundredths = (points: number) => Math.round(points * 100) / 100;

/** Returns the customer's own reward points. Returns null if the points aren't loaded. */
export const usePoints = (): number | null =>
  pointsBalance.useData(({ data }) => data?.rewardPointsBalance ?? null);
