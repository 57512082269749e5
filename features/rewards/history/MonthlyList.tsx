/*
 * Shows a history that grows month by month. The store passed as `history` does the loading and
 * keeps the state; this component starts the first load, asks for more at the end of the list and
 * chooses between loader, error, empty message and list.
 */
import { useEffect } from 'react';
import { SectionList, StyleSheet } from 'react-native';
import { OlderMonths } from '../../../shared/transactions/OlderMonths';
import { ItemSeparator } from '../../../ui/ItemSeparator';
import { PullToRefresh } from '../../../ui/PullToRefresh';
import { ListLoader } from '../../../ui/placeholders/ListLoader';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { HistoryEntry } from './HistoryEntry';
import type { spends } from './histories';
import { HistoryError, HistoryHeading, NoHistory } from './historyMessages';
import { type HistoryTab, historyTabs } from './historyTabs';

interface MonthlyListProps {
  tab: HistoryTab;
  /**
   * Serves both as a hook and as a store. Callers must give each history its own key, so that one
   * instance keeps one store.
   */
  history: typeof spends;
}

/**
 * Lists reward points by month, with the newest month first. Older months are loaded when the customer scrolls down.
 */
export function MonthlyList({ tab, history }: MonthlyListProps) {
  const { months, running, hasFailed, hasEnded, loadMore, refresh } = history();
  const { icon, none } = historyTabs[tab];
  useEffect(() => {
    // Reads the store directly instead of depending on `months`. Otherwise the effect would run
    // again whenever a refresh empties the list. Months that are already loaded are kept when the
    // customer returns to the tab.
    if (history.getState().months.length === 0) refresh();
  }, [history, refresh]);

  // A pull to refresh also leads here, because `refresh` empties `months` first.
  if (months.length === 0) {
    if (hasFailed) return <HistoryError onRetry={loadMore} />;
    return hasEnded ? <NoHistory text={none} /> : <ListLoader loaderType="TRANSACTION_LIST" noOfLoader={6} />;
  }
  // After a failure, scrolling no longer loads anything, so a broken connection doesn't cause
  // repeated requests. Only the retry in the footer or a refresh continues.
  return (
    <SectionList
      tabIndex={0}
      sections={months}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <HistoryEntry row={item} icon={icon} />}
      renderSectionHeader={({ section }) => <HistoryHeading text={`${section.title} ${section.year}`} />}
      stickySectionHeadersEnabled={false}
      windowSize={7}
      onEndReached={() => !hasFailed && loadMore()}
      onEndReachedThreshold={0.4}
      ListFooterComponent={
        <OlderMonths isLoading={running !== undefined} hasFailed={hasFailed} onRetry={loadMore} />
      }
      refreshControl={<PullToRefresh onRefresh={() => void refresh()} />}
      ItemSeparatorComponent={ItemSeparator}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: DIMENSIONS.SPACING.xl },
});
