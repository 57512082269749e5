import { memo } from 'react';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { BonanzaBanner } from './BonanzaBanner';

interface BonanzaCampaignBannerProps {
  name: string;
  isActive: boolean;
  navigation: Pick<AppNavigator, 'navigate'>;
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
