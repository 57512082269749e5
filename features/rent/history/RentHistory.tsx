/*
 * Lists the customer's past rent payments and opens the status page of the one that is pressed.
 * The rows come from the shared `rentPayments` query, which is fetched anew when the page gets the
 * focus, on a pull and on a retry. Old rows, a failed request and an empty history each lead to a
 * different view, so that a failure isn't mistaken for "nothing paid yet".
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { VynButton } from '../../../ui/buttons/VynButton';
import { PullToRefresh } from '../../../ui/PullToRefresh';
import { ListError } from '../../../ui/placeholders/ListError';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynList } from '../../../ui/VynList';
import { logRentPage } from '../logRent';
import { RENT_ROW, RentRow } from './RentRow';
import { rentPayments } from './rentPayments';

/**
 * Invalidates first, because `fetchIfNeeded` alone may keep the data that is already loaded.
 * Returns the result of the fetch to the refresh control and the retry buttons.
 */
const refetch = () => {
  rentPayments.invalidate();
  return rentPayments.fetchIfNeeded();
};

export default function RentHistory() {
  const navigation = useNavigation();
  const { data: rentPaid, hasFailed } = rentPayments.useData();
  // Logged once per mount, while the refetch below is tied to the focus: a payment may have
  // changed while its status page was open.
  useEffect(() => logRentPage('RentHistory'), []);
  useFocusEffect(() => void refetch());

  const open = (orderId: string) => {
    // Ignores the second press of a double tap, which phones may still send to this row after the next page has opened.
    if (!navigation.isFocused()) return;
    // Uses `push`, because `navigate` would return to the status page of another payment if that page is still open.
    navigation.push('RentPaymentStatusScreen', { orderId, calledFrom: 'RentHistory' });
  };
  // The loader gives way as soon as there is data or a failure. With rows at hand, a failure
  // appears in the list header above them; without rows, the empty view offers Retry instead of
  // "Pay Rent", which could lead to a second payment. A row without an order number uses its index
  // as the key and can't be pressed, since the status page needs that number.
  return (
    <ScreenWithHeader
      navigation={navigation}
      title="Rent History"
      screenBgColor={THEME.bg_white}
      isLoading={!rentPaid && !hasFailed}
    >
      <VynList
        data={rentPaid}
        rowHeight={RENT_ROW}
        keyExtractor={({ orderNo }, index) => orderNo || String(index)}
        renderItem={({ item }) => (
          <RentRow payment={item} onPress={item.orderNo ? () => open(item.orderNo) : undefined} />
        )}
        refreshControl={<PullToRefresh title="Refreshing" onRefresh={refetch} />}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          rentPaid && rentPaid.length > 0 ? (
            <QueryContent what="your payments" hasFailed={hasFailed} onRetry={refetch} placeholder={null}>
              <SectionTitle title="Past Payments" />
            </QueryContent>
          ) : null
        }
        ListEmptyComponent={
          hasFailed ? (
            <ListError
              hasFailed
              header="We couldn’t load your rent payments"
              description="Before you pay rent, tap Retry to check your past payments."
            >
              <VynButton text="Retry" onPress={refetch} />
            </ListError>
          ) : (
            <ListError header="No History Found!" description="Start paying your Rent now using your Quorvel">
              <VynButton text="Pay Rent" onPress={() => navigation.navigate('RentDashboard')} />
            </ListError>
          )
        }
      />
    </ScreenWithHeader>
  );
}

/**
 * `flexGrow` lets the empty view use the full height of the list.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingVertical: DIMENSIONS.SPACING.l },
});
