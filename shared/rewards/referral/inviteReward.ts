import { changeToIndianCommaCurrency } from '../../../core/helpers/money';
import type { ReferralProgramme } from './referralProgramme';

/** What a friend's card brings: "1,500 reward points", or "reward points" where nobody has said how many. */
export function inviteReward({ referralFeatures }: ReferralProgramme): string {
  const points = referralFeatures?.QuorvelReferralRewardsFeature?.quorvelReferralRewardPoints ?? Number.NaN;
  return `${changeToIndianCommaCurrency(points)} reward points`.trim();
}
