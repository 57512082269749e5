/*
 * Fills the shared top tab bar with three fixed tabs, whose labels may differ from their route
 * names.
 */
import { remoteConfigValues } from '../../core/config/remoteConfigValues';
import type { TopTabsProps } from '../../core/navigation/Routes';
import { TopTabs } from '../../ui/navigation/TopTabs';
import { NewBadge } from './offersTab/NewBadge';

export default function RewardsTabBar(props: TopTabsProps) {
  // A falsy flag becomes the value of `badge` itself, so no badge element is created then.
  const badge = remoteConfigValues.topPicksOffersForYou && <NewBadge />;
  const tabs = [
    { name: 'Offers', label: 'Offers' },
    { name: 'NewRewards', label: 'Rewards' },
    { name: 'AroundYouCategorySelector', label: 'Around You', badge },
  ] as const;
  return <TopTabs {...props} tabs={tabs} />;
}
