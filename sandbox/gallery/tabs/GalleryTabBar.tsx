/*
 * Draws a header with a back button above a row of tabs, in place of a navigator's own tab bar.
 */
import type { TopTabsProps } from '../../../core/navigation/Routes';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { TopHeader } from '../../../ui/headers/TopHeader';
import { TopTabs } from '../../../ui/navigation/TopTabs';

const tabs = [
  { name: 'GalleryFirstTab', label: 'First' },
  { name: 'GallerySecondTab', label: 'Second, with a long name' },
] as const;

/**
 * `tabs` comes after the spread props, so this list wins over a `tabs` prop from outside.
 */
export default function GalleryTabBar(props: TopTabsProps) {
  const navigation = useNavigation();
  return (
    <>
      <TopHeader text="Tabs on top" onBackPress={navigation.goBack} paddingBottom={false} />
      <TopTabs {...props} tabs={tabs} />
    </>
  );
}
