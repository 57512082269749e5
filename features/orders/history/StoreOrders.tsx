/*
 * Shows the store orders page by page, below a header with category badges and a button for the
 * month. The filter isn't kept in component state: it is the question of the `storeOrders` query.
 * A pressed badge or an applied month goes through `show` to `storeOrders.open`, and the new
 * question comes back through `useData` to mark the selected badge and month. Only the visibility
 * of the month sheet is local state.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Order } from '../../../shared/orders/Order';
import { type StoreOrdersQuestion, storeOrders } from '../../../shared/orders/orderLists';
import { Touchable } from '../../../ui/buttons/Touchable';
import { CategoryBadges } from '../../../ui/CategoryBadges';
import { Icon } from '../../../ui/icons/Icon';
import { PagedList } from '../../../ui/PagedList';
import { ListError } from '../../../ui/placeholders/ListError';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ORDER_CARD_HEIGHT } from '../OrderCard';
import { ALL, historyTags } from './historyTags';
import { MonthModal } from './MonthModal';
import { OrderListComponent } from './OrderListComponent';

/** Lists what the customer has bought in the store, filtered by category or by month. */
export function StoreOrders() {
  const pages = storeOrders.useData();
  const tags = historyTags.useData((query) => query.data);
  const [isChoosing, setIsChoosing] = useState(false);
  // While there is no question, both are undefined, so the heading reads "All Purchases" and the
  // badge with the code `ALL` is selected.
  const { category, month } = pages.question ?? {};
  storeOrders.useOpen({});
  // The list doesn't wait for the tags: the badges are left out of the header until the tags are
  // there. `void` drops the returned value, because an effect may only return a cleanup function
  // or nothing.
  useEffect(() => void historyTags.fetchIfNeeded(), []);

  // Replaces the whole filter: selecting a category clears the month, and selecting a month clears the category.
  const show = (question: StoreOrdersQuestion) => storeOrders.open(question);
  // An empty list under a filter doesn't mean that the customer never bought anything, so the text
  // for an empty list depends on this.
  const isNarrowed = Boolean(category || month);
  return (
    <>
      <PagedList<Order>
        pages={pages}
        fetchNextPage={storeOrders.fetchNextPage}
        what="your purchases"
        idOf={({ orderNo }) => orderNo}
        rowHeight={ORDER_CARD_HEIGHT}
        renderItem={({ item }) => <OrderListComponent item={item} />}
        header={
          <>
            {tags && (
              <CategoryBadges
                categories={tags}
                titleOf={({ title }) => title}
                code={category ?? ALL}
                onPress={({ code }) => show(code === ALL ? {} : { category: code })}
              />
            )}
            <OrderHistoryListHeader selectedMonth={month?.api} onPress={() => setIsChoosing(true)} />
          </>
        }
        none={
          <ListError
            header={isNarrowed ? 'No purchases found' : 'No purchases yet'}
            description={
              isNarrowed
                ? 'Please choose another category or month.'
                : 'When you buy something in the Quorvel Store, you’ll see it here.'
            }
          />
        }
      />
      <MonthModal
        isVisible={isChoosing}
        close={() => setIsChoosing(false)}
        month={month}
        onApply={(next) => show(next ? { month: next } : {})}
      />
    </>
  );
}

interface OrderHistoryListHeaderProps {
  /** Month in capital letters, such as "MARCH". */
  selectedMonth?: string;
  onPress: () => void;
}

/**
 * The default applies when `month?.api` is undefined, which gives "All Purchases". With a month,
 * the heading is "MARCH Purchases", for example.
 */
const OrderHistoryListHeader = ({ selectedMonth = 'All', onPress }: OrderHistoryListHeaderProps) => (
  <View style={styles.header}>
    <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.title}>
      {`${selectedMonth} Purchases`}
    </VynText>
    <Touchable label="Choose a month" onPress={onPress} hitSlop={5} style={styles.filter}>
      <Icon name="filter-list" size={20} color={THEME.text_white} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  header: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: DIMENSIONS.SPACING.r,
  },
  title: { flex: 1 },
  filter: {
    width: 35,
    height: 35,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: THEME.waitlist_blue,
  },
});
