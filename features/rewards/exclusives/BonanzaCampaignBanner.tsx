/*
 * Announces a campaign by name. `isActive` decides two things together: the "Live now" line and
 * the destination, which is `FestRewardIndex` for a live campaign and `RewardParticipation`
 * otherwise.
 */
import { memo } from 'react';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { BonanzaBanner } from './BonanzaBanner';

interface BonanzaCampaignBannerProps {
  name: string;
  isActive: boolean;
  navigation: Pick<AppNavigation, 'navigate'>;
}

export const BonanzaCampaignBanner = memo(function BonanzaCampaignBanner({
  name,
  isActive,
  navigation,
}: BonanzaCampaignBannerProps) {
  return (
    <BonanzaBanner
      intro={isActive ? 'Live now' : undefined}
      title={name}
      onViewDetails={() => navigation.navigate(isActive ? 'FestRewardIndex' : 'RewardParticipation')}
    />
  );
});
