/*
 * Announces a campaign that hasn't started. It has no `intro` line, and a press opens
 * `FestRewardIndex`, as it does for a live campaign.
 */
import { memo } from 'react';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { BonanzaBanner } from './BonanzaBanner';

interface BonanzaComingSoonBannerProps {
  name: string;
  navigation: Pick<AppNavigation, 'navigate'>;
}

export const BonanzaComingSoonBanner = memo(function BonanzaComingSoonBanner({
  name,
  navigation,
}: BonanzaComingSoonBannerProps) {
  return (
    <BonanzaBanner
      title={name}
      text="Coming soon, keep an eye out!"
      onViewDetails={() => navigation.navigate('FestRewardIndex')}
    />
  );
});
