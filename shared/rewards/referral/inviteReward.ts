import { changeToIndianCommaCurrency } from '../../../core/helpers/money';
import type { ReferralProgramme } from './referralProgramme';

/**
 * Returns the reward for inviting a friend: "1,500 reward points", or only "reward points" if the number is unknown.
 */
export function inviteReward({ referralFeatures }: ReferralProgramme): string {
  const points = referralFeatures?.QuorvelReferralRewardsFeature?.quorvelReferralRewardPoints ?? Number.NaN;
  return `${changeToIndianCommaCurrency(points)} reward points`.trim();
}
