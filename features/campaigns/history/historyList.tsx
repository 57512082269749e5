/*
 * Builds the `FlatList` props for one tab of the history page. The state of a history decides what
 * is shown: rows once there are wins, otherwise an error, a text for an empty list or a loader.
 * The caller decides how a win is drawn, so coupons and stamps share the same layout and texts.
 * Scrolling to the end and both retry buttons lead to the same `loadMore`.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton } from '../../../ui/buttons/VynButton';
import { ItemSeparator } from '../../../ui/ItemSeparator';
import { PullToRefresh } from '../../../ui/PullToRefresh';
import { FooterLoader } from '../../../ui/placeholders/FooterLoader';
import { ListError } from '../../../ui/placeholders/ListError';
import { ListLoader } from '../../../ui/placeholders/ListLoader';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { StampWin } from '../prizes/campaignWinnings';
import { invalidateHistory, type stampHistories } from '../prizes/stampHistory';

/**
 * Derived from the stamps store, but the coupons are passed with this type too, so both stores
 * must keep the same shape.
 */
type History = ReturnType<(typeof stampHistories)['STAMPS']['getState']>;

/** Returns the `FlatList` props for the coupons or the stamps, with texts for an empty list, loading and errors. */
export const historyList = (
  what: 'Coupons' | 'Stamps',
  { wins, total, running, hasFailed, hasEnded, loadMore }: History,
  draw: (win: StampWin, index: number) => ReactElement,
  findOffers: () => void,
) => ({
  data: wins,
  numColumns: 2,
  // The index keeps the keys distinct even if two wins have the same token.
  keyExtractor: (win: StampWin, index: number) => `${win.token} ${index}`,
  renderItem: ({ item, index }: { item: StampWin; index: number }) => draw(item, index),
  columnWrapperStyle: styles.row,
  contentContainerStyle: styles.list,
  ItemSeparatorComponent: Gap,
  ListHeaderComponent: (
    <View style={styles.title}>
      <VynText size="s" fontStyle="bold" accessibilityRole="header">
        {`Your ${what}`}
      </VynText>
      {total !== undefined && (
        <View style={styles.total}>
          <VynText size="xxs" fontStyle="semiBold">
            {`Total ${total}`}
          </VynText>
        </View>
      )}
    </View>
  ),
  ListEmptyComponent: hasFailed ? (
    <ListError
      hasFailed
      header="Oh no!"
      description="We are unable to proceed with your request. Please Retry"
    >
      <VynButton text="Retry" onPress={loadMore} />
    </ListError>
  ) : hasEnded ? (
    <ListError
      header={`No ${what} Earned Yet!`}
      description="Look for Quorvel Exclusives to earn Stamps or Coupons"
    >
      <VynButton text="Quorvel Exclusives" onPress={findOffers} />
    </ListError>
  ) : (
    <ListLoader noOfLoader={3} />
  ),
  ListFooterComponent:
    wins.length === 0 ? null : (
      <View style={styles.footer}>
        <FooterLoader refreshing={running !== undefined} />
        {hasFailed && (
          <UnderlineButton text={`We couldn’t load older ${what.toLowerCase()}. Retry`} onPress={loadMore} />
        )}
      </View>
    ),
  onEndReached: () => {
    // Once a load has failed, scrolling no longer asks for more. The customer has to press a retry
    // button, which calls `loadMore` directly. Without this check, each arrival at the end could
    // repeat the failing request.
    if (!hasFailed) loadMore();
  },
  onEndReachedThreshold: 0.5,
  initialNumToRender: 6,
  refreshControl: <PullToRefresh onRefresh={invalidateHistory} />,
});

/**
 * Stands outside `historyList` so that it stays the same component between renders. If it were
 * created in each call, React would mount all separators again.
 */
const Gap = () => <ItemSeparator height={10} />;

const styles = StyleSheet.create({
  list: { paddingBottom: DIMENSIONS.SPACING.l },
  row: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center', justifyContent: 'space-between' },
  title: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: DIMENSIONS.SPACING.r,
  },
  total: {
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.xs,
    borderRadius: 12,
    backgroundColor: THEME.bg_blue_tint,
  },
  footer: { minHeight: 30, alignItems: 'center', justifyContent: 'center' },
});
