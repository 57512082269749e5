import { useEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { MonthReward, type MonthRewardProps } from '../fiveX/months/MonthReward';
import { TabBarComponent } from '../fiveX/months/TabBarComponent';

const WIDTH = DIMENSIONS.CONTAINER_WIDTH;
/**
 * Delay between the press on a tab and the change of the page, in milliseconds, so that the customer first sees that
 * the tab is selected.
 */
const PAGE_DELAY_MS = 100;

/** Shows the 5X reward points of this month and last month as two pages. The customer can swipe between them. */
export function TabComponent(months: Omit<MonthRewardProps, 'tab'>) {
  const [selectedTab, setSelectedTab] = useState(1);
  const pager = useRef<ScrollView>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const choose = (tab: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      pager.current?.scrollTo({ x: tab * WIDTH, animated: false });
      setSelectedTab(tab);
    }, PAGE_DELAY_MS);
  };
  return (
    <View style={{ width: WIDTH, alignSelf: 'center' }}>
      <TabBarComponent selectedTab={selectedTab} setSelectedTab={choose} />
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        scrollEnabled={false}
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={() => pager.current?.scrollTo({ x: selectedTab * WIDTH, animated: false })}
        onMomentumScrollEnd={({ nativeEvent }) =>
          setSelectedTab(Math.round(nativeEvent.contentOffset.x / WIDTH))
        }
      >
        {[0, 1].map((tab) => (
          <View key={tab} style={{ width: WIDTH, paddingTop: DIMENSIONS.SPACING.r }}>
            <MonthReward {...months} tab={tab} />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}
