/*
 * Draws the card transactions as a list with one section per month, each with a title and a total.
 * `cardSpends` supplies the months and loads older ones, while `useSpendFilter` supplies the
 * chosen payment type and the refresh. The payment type is applied here to the months that are
 * already loaded, so rows and totals are derived together and can't disagree about the chosen
 * type.
 */
import { type ReactElement, useMemo } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { OlderMonths } from '../../../shared/transactions/OlderMonths';
import { TransactionView } from '../../../shared/transactions/row/TransactionView';
import { getMoney } from '../../../ui/money/getMoney';
import { PullToRefresh } from '../../../ui/PullToRefresh';
import { DIMENSIONS, PAGE_MARGIN, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { useSpendFilter } from '../filter/useSpendFilter';
import { cardSpends, type SpendMonth, totalOf } from './cardSpends';
import { type Kind, kindOf } from './kindOf';

/**
 * Returns the months as sections for `SectionList`. Memoize the result, because new row objects would rerender all
 * rows.
 */
const sectionsOf = (months: readonly SpendMonth[], kind?: Kind) =>
  months.map((month) => ({
    title: month.title,
    key: month.fromDate,
    total: totalOf(month, kind),
    data: month.data
      .filter((each) => kind === undefined || kindOf(each) === kind)
      .map((item, index) => ({ item, index })),
  }));

interface MonthListProps {
  /**
   * Passed to the list as its header, so it stays visible while `placeholder` replaces the months.
   */
  head: ReactElement;
  /** Replaces the months, for example with a loader or an error message. */
  placeholder?: ReactElement;
}

/** Lists the card's transactions by month, the newest month first. Older months load when the customer scrolls down. */
export function MonthList({ head, placeholder }: MonthListProps) {
  const navigation = useNavigation();
  // After a failure, reaching the end of the list no longer calls `loadMore`. Only the retry in
  // `OlderMonths` does, so scrolling can't repeat a failing request.
  const { months, running, hasFailed, loadMore } = cardSpends();
  // Undefined if no payment type is chosen. Then all rows are listed, but `totalOf` falls back to
  // "Spends": a spend of 500 and a refund of 200 give two rows and a total of 500. With "Refunds",
  // the same month has one row and a total of 200.
  const kind = useSpendFilter((state) => state.applied.paymentType);
  const refresh = useSpendFilter((state) => state.refresh);
  // A month stays a section even if the payment type leaves it without rows, and its footer then
  // shows a message. The section's `key` is part of the row keys in `SectionList`, so the fallback
  // key "at 0" may occur in several months. A placeholder needs an empty section list, because
  // `ListEmptyComponent` is shown only then.
  const sections = useMemo(() => sectionsOf(months, kind), [months, kind]);
  return (
    <SectionList
      sections={placeholder ? [] : sections}
      keyExtractor={({ item, index }) => item.transactionId ?? `at ${index}`}
      renderItem={({ item: element }) => (
        <TransactionView element={element} navigation={navigation} screen="Spends" swipeToRedeem />
      )}
      renderSectionHeader={({ section }) => (
        <View style={styles.month}>
          <VynText fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.title}>
            {section.title}
          </VynText>
          <VynText fontStyle="semiBold" size="xxs" color={THEME.text_body_main}>
            {getMoney(section.total)}
          </VynText>
        </View>
      )}
      renderSectionFooter={({ section }) =>
        section.data.length === 0 ? (
          <VynText color={THEME.text_body_main} style={styles.none}>
            There are no transactions to display for this month
          </VynText>
        ) : null
      }
      stickySectionHeadersEnabled
      initialNumToRender={15}
      windowSize={7}
      onEndReached={() => !hasFailed && loadMore()}
      onEndReachedThreshold={0.5}
      ListHeaderComponent={head}
      ListEmptyComponent={placeholder}
      ListFooterComponent={
        placeholder ? null : (
          <OlderMonths isLoading={running !== undefined} hasFailed={hasFailed} onRetry={loadMore} />
        )
      }
      refreshControl={<PullToRefresh onRefresh={() => void refresh()} />}
      keyboardShouldPersistTaps="handled"
    />
  );
}

/**
 * The month header sticks to the top while rows scroll beneath it, so it needs a background of its
 * own.
 */
const styles = StyleSheet.create({
  month: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: PAGE_MARGIN,
    paddingVertical: DIMENSIONS.SPACING.sm,
    backgroundColor: THEME.bg_primary_background,
  },
  title: { flex: 1 },
  none: { padding: DIMENSIONS.SPACING.l, backgroundColor: THEME.bg_white },
});
