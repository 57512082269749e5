/*
 * Shows a history that arrives in one piece. The query passed as `history` holds the data and the
 * error state, and the component asks it to load on mount and then renders loader, error, empty
 * message or list.
 */
import { useEffect } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import type { createQuery } from '../../../core/requests/createQuery';
import { ItemSeparator } from '../../../ui/ItemSeparator';
import { ListLoader } from '../../../ui/placeholders/ListLoader';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { HistoryEntry } from './HistoryEntry';
import type { HistoryRow } from './HistoryRow';
import { HistoryError, HistoryHeading, NoHistory } from './historyMessages';
import { type HistoryTab, historyTabs } from './historyTabs';

interface PlainListProps {
  tab: HistoryTab;
  history: ReturnType<typeof createQuery<HistoryRow[]>>;
  /**
   * Heading above the rows. It isn't shown while loading, after an error or for an empty list.
   */
  title?: string;
}

/**
 * Lists reward points that are loaded with a single request. For points that are loaded month by month, use
 * `MonthlyList`.
 */
export function PlainList({ tab, history, title }: PlainListProps) {
  const { data, hasFailed } = history.useData();
  const { icon, none } = historyTabs[tab];
  // `void` drops the return value, because React would take whatever an effect returns as its
  // cleanup function.
  useEffect(() => void history.fetchIfNeeded(), [history]);
  // Data takes precedence over errors: `hasFailed` matters only while there is nothing to show. An
  // empty array counts as data and is handled below.
  if (!data)
    return hasFailed ? (
      <HistoryError onRetry={history.fetchIfNeeded} />
    ) : (
      <ListLoader loaderType="TRANSACTION_LIST" noOfLoader={6} />
    );
  if (data.length === 0) return <NoHistory text={none} />;
  return (
    <FlatList
      tabIndex={0}
      data={data}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <HistoryEntry row={item} icon={icon} />}
      bounces={false}
      ListHeaderComponent={title ? <HistoryHeading text={title} /> : undefined}
      ItemSeparatorComponent={ItemSeparator}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: DIMENSIONS.SPACING.sm },
});
