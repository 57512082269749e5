import { needed, recordValidator } from '../../../core/errors/basicValidators';
import { numberAt, recordsAt, textAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createReading } from '../../../core/requests/createReading';
import { billReadings } from '../../cardBill/billReadings';

/** An add-on member whose points the card holder may spend. */
interface PointsMember {
  firstName: string;
  realId: string;
  rewardPointsBalance: number;
}

/** One without a name, an id or a balance is left out. */
function memberOf(record: unknown): PointsMember[] {
  const firstName = textAt('firstName', record);
  const realId = textAt('realId', record);
  const rewardPointsBalance = numberAt('rewardPointsBalance', record);
  return firstName && realId && rewardPointsBalance !== undefined
    ? [{ firstName, realId, rewardPointsBalance }]
    : [];
}

const balanceValidator = (answer: unknown) => ({
  ...recordValidator(answer),
  rewardPointsBalance: needed(numberAt('rewardPointsBalance', answer), 'rewardPointsBalance'),
  relationshipRewardBalances: (recordsAt('relationshipRewardBalances', answer) ?? []).flatMap(memberOf),
});

/** The customer's points and those of the family. */
export const pointsBalance = createReading({
  request: () =>
    new APIService(API_URLS.fetchRewardPointsBalance, { validator: balanceValidator }).sendRequest(),
});
// Every purchase brings some.
billReadings.push(pointsBalance);

export const toHundredths = (points: number) => Math.round(points * 100) / 100;

/** The customer's own; null while they aren't known. */
export const usePoints = (): number | null =>
  pointsBalance.use(({ data }) => data?.rewardPointsBalance ?? null);
