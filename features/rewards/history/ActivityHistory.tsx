/*
 * Shows a scrollable row of tabs and, below it, the list of the selected tab. The selection starts
 * from the navigation parameter and then changes through presses or a new parameter. The histories
 * live in shared stores outside the component, so they survive a change of tab and are cleared
 * when the page closes. `bodies` connects each tab to its store and to the list that can read it.
 */
import { type ReactElement, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { analytics } from '../../../platform/analytics';
import { Touchable } from '../../../ui/buttons/Touchable';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Icon } from '../../../ui/icons/Icon';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { DealsTab } from './DealsTab';
import { bonuses, dealHistory, fivexHistory, referralHistory, spends, usedHistory } from './histories';
import { activeTabs, type HistoryTab, historyTabs } from './historyTabs';
import { MonthlyList } from './MonthlyList';
import { PlainList } from './PlainList';

/**
 * Guards against parameters that name no tab. `Object.hasOwn` ignores inherited names, so
 * "toString" is rejected although `in` would accept it.
 */
const isTab = (name: unknown): name is HistoryTab =>
  typeof name === 'string' && Object.hasOwn(historyTabs, name);

/** Shows how the customer has earned and spent reward points. Each kind of points has its own tab. */
export default function ActivityHistory() {
  const navigation = useNavigation();
  const named = useParams('ActivityHistory')?.selectedIndex;
  // A missing or unknown parameter falls back to 'Spends'. The parameter is read here only for the
  // first render; the effect below handles later changes.
  const [selected, setSelected] = useState<HistoryTab>(isTab(named) ? named : 'Spends');
  const tabs = activeTabs();
  const row = useRef<ScrollView>(null);
  // Scrolls one tile less than the tab's position, so that the tab before it stays visible. For
  // index 2 the offset is one tile plus one gap, which puts tile 1 near the left edge. `onLayout`
  // calls this as well, because the row can't scroll properly before it has been laid out.
  const bringIntoView = (tab: HistoryTab) =>
    row.current?.scrollTo({ x: (tabs.indexOf(tab) - 1) * (TILE + GAP), animated: false });
  useFocusEffect(() => EventLogger.pageEvent({ pageName: 'ActivityHistory' }));
  useEffect(() => {
    // Changes the tab if a banner opens this page with another tab while the page is already open.
    if (!isTab(named)) return;
    // Doesn't go through `press`, so opening a tab by parameter sends no tab event to analytics.
    setSelected(named);
    bringIntoView(named);
  }, [named]);
  // The empty dependency list makes the cleanup run when the page unmounts, not when the tab
  // changes.
  useEffect(
    () => () => {
      // Clears the cached history when the page closes, so that the next visit loads new data.
      for (const history of [fivexHistory, referralHistory, usedHistory, dealHistory]) history.forget();
      // The monthly stores have no `forget`, so their initial state is put back. This also clears
      // `running`, by which a request that is still under way notices that its result is no longer
      // wanted.
      for (const history of [spends, bonuses]) history.setState(history.getInitialState(), true);
    },
    [],
  );

  const press = (tab: HistoryTab) => {
    // Deals are loaded anew each time the customer switches to this tab, so the cache has to be
    // cleared before the list mounts. Pressing the open tab again must not clear it: the mounted
    // list fetches only in its mount effect and wouldn't ask again.
    if (tab === 'Archive' && tab !== selected) dealHistory.forget();
    setSelected(tab);
    analytics.event('Action_HistoryTab', { tabName: historyTabs[tab].type });
  };
  return (
    <Screen navigation={navigation} screenBgColor={THEME.bg_primary_background}>
      <CommonHeader text="Activity History" onBackPress={navigation.goBack} />
      <ScrollView
        ref={row}
        horizontal
        showsHorizontalScrollIndicator={false}
        onLayout={() => bringIntoView(selected)}
        role="tablist"
        style={styles.tabs}
        contentContainerStyle={styles.tiles}
      >
        {tabs.map((tab) => {
          const isSelected = tab === selected;
          const { type, icon } = historyTabs[tab];
          return (
            <Touchable
              key={tab}
              role="tab"
              state={{ selected: isSelected }}
              onPress={() => press(tab)}
              style={[styles.tile, isSelected && styles.selected]}
            >
              <Icon name={icon} size={28} color={isSelected ? THEME.bg_button : THEME.text_gray} />
              <VynText size="xxs" fontStyle="medium" numberOfLines={1}>
                {type}
              </VynText>
            </Touchable>
          );
        })}
      </ScrollView>
      <View style={styles.body}>{bodies[selected]()}</View>
    </Screen>
  );
}

/**
 * Holds functions so that only the selected list is created. The `Record` type makes the compiler
 * demand an entry for each tab.
 */
const bodies: Readonly<Record<HistoryTab, () => ReactElement>> = {
  // The keys keep lists of the same component apart. Without them React would reuse one
  // `MonthlyList` for 'Spends' and 'Bonus' and carry over its scroll position.
  Spends: () => <MonthlyList key="Spends" tab="Spends" history={spends} />,
  '5X': () => <PlainList key="5X" tab="5X" history={fivexHistory} />,
  Bonus: () => <MonthlyList key="Bonus" tab="Bonus" history={bonuses} />,
  Archive: () => <DealsTab />,
  Referral: () => <PlainList key="Referral" tab="Referral" history={referralHistory} />,
  Used: () => <PlainList key="Used" tab="Used" history={usedHistory} />,
};

/**
 * Also used to calculate the scroll offset, so the tile width and the gap in the styles must keep
 * using these constants.
 */
const TILE = 80;
const GAP = DIMENSIONS.SPACING.s;
const styles = StyleSheet.create({
  tabs: { flexGrow: 0, backgroundColor: THEME.bg_white },
  tiles: { gap: GAP, paddingHorizontal: '7.5%', paddingBottom: DIMENSIONS.SPACING.r },
  tile: {
    width: TILE,
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.s,
    borderRadius: 16,
    borderWidth: 2,
    borderColor: 'transparent',
    backgroundColor: THEME.bg_primary_background,
  },
  selected: { borderColor: THEME.bg_button, backgroundColor: THEME.bg_blue_tint },
  body: { flex: 1 },
});
