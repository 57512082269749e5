import { recordValidator, required } from '../../../core/errors/basicValidators';
import { numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { billQueries } from '../../cardBill/billQueries';

/** Add-on member whose reward points the primary card holder can spend. */
interface PointsMember {
  firstName: string;
  realId: string;
  rewardPointsBalance: number;
}

/** Reads an add-on member from a response. Returns an empty list if the name, id or balance is missing. */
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

/** Query for the reward points of the customer and the add-on members. */
export const pointsBalance = createQuery({
  request: () =>
    new APIService(API_URLS.fetchRewardPointsBalance, { validator: balanceValidator }).sendRequest(),
});
// Refetches the points together with the bill, because every purchase earns points.
billQueries.push(pointsBalance);

export const toHundredths = (points: number) => Math.round(points * 100) / 100;

/** Returns the customer's own reward points, or null if they aren't loaded. */
export const usePoints = (): number | null =>
  pointsBalance.use(({ data }) => data?.rewardPointsBalance ?? null);
