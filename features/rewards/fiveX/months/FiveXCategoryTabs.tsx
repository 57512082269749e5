/*
 * Holds the selected month and the open sheet for a card with two tabs, and passes them down to
 * the parts that draw them. The tab bar changes the month, while `MonthReward` and the link below
 * it only ask for a sheet to open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '../../../../core/navigation/AppNavigation';
import { ExclusiveFiveXCategoryModal } from '../../../../shared/campaigns/fiveX/ExclusiveFiveXCategoryModal';
import { DIMENSIONS, PANEL_STYLE } from '../../../../ui/theme/THEME';
import { EntryContainers } from './EntryContainers';
import { HowFiveXWorks } from './HowFiveXWorks';
import { MonthReward, type Months } from './MonthReward';
import { TabBarComponent } from './TabBarComponent';

interface FiveXCategoryTabsProps extends Months {
  navigation: Pick<AppNavigation, 'navigate'>;
}

/**
 * Shows the 5X reward points of this month and last month. Only for customers who unlock 5X by the amount spent in each
 * category.
 */
export function FiveXCategoryTabs({ current, previous, navigation }: FiveXCategoryTabsProps) {
  // Tab 0 is last month and tab 1 is this month, so the card opens on this month.
  const [selectedTab, setSelectedTab] = useState(1);
  // A single value instead of two flags, so at most one sheet is open; `undefined` means none.
  const [sheet, setSheet] = useState<'capped' | 'howItWorks'>();
  const close = () => setSheet(undefined);
  // Follows the selected tab, so that the sheet about capped categories describes the month that
  // the customer is looking at.
  const { maxPointsCappedCategories } = selectedTab === 0 ? previous : current;
  return (
    <View style={styles.card}>
      <TabBarComponent selectedTab={selectedTab} setSelectedTab={setSelectedTab} />
      <MonthReward
        tab={selectedTab}
        previous={previous}
        current={current}
        navigation={navigation}
        onCapPress={() => setSheet('capped')}
      />
      <EntryContainers text="How does 5X work?" pressAction={() => setSheet('howItWorks')} />
      <ExclusiveFiveXCategoryModal
        isVisible={sheet === 'capped'}
        close={close}
        maxPointsCappedCategories={maxPointsCappedCategories}
      />
      <HowFiveXWorks isVisible={sheet === 'howItWorks'} close={close} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...PANEL_STYLE,
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.r,
    padding: DIMENSIONS.SPACING.r,
  },
});
