import { memo } from 'react';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { BonanzaBanner } from './BonanzaBanner';

interface BonanzaComingSoonBannerProps {
  name: string;
  navigation: Pick<AppNavigator, 'navigate'>;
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
