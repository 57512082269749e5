/*
 * Puts the travel planner's header with its back button above the bar of its two tabs, and hands
 * the navigator's props on to `TopTabs`.
 */
import type { TopTabsProps } from '../../../core/navigation/Routes';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { TopHeader } from '../../../ui/headers/TopHeader';
import { TopTabs } from '../../../ui/navigation/TopTabs';

/**
 * `as const` keeps the names as literal types instead of plain strings.
 */
const tabs = [
  { name: 'Explore', label: 'Explore' },
  { name: 'MyTrips', label: 'My Trips' },
] as const;

export default function TripTabBar(props: TopTabsProps) {
  return (
    <>
      <TopHeader text="VynTrips" onBackPress={useNavigation().goBack} paddingBottom={false} />
      <TopTabs {...props} tabs={tabs} />
    </>
  );
}
