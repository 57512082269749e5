import { recordValidator, required } from '../../../core/errors/basicValidators';
import { numberAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import { billQueries } from '../../cardBill/billQueries';

/** An add-on member whose points the card holder may spend. */
interface PointsMember {
  firstName: string;
  realId: string;
  rewardPointsBalance: number;
}

/** One without a name, an id or a balance is left out. */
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

/** The customer's points and those of the family. */
export const pointsBalance = createQuery({
  request: () =>
    new APIService(API_URLS.fetchRewardPointsBalance, { validator: balanceValidator }).sendRequest(),
});
// Every purchase brings some.
billQueries.push(pointsBalance);

export const toHundredths = (points: number) => Math.round(points * 100) / 100;

/** The customer's own; null while they aren't known. */
export const usePoints = (): number | null =>
  pointsBalance.use(({ data }) => data?.rewardPointsBalance ?? null);
