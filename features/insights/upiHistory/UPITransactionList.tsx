/*
 * Shows the customer's UPI payments, and decides from two stores what the page displays.
 * `useUpiManagement` tells whether the customer has UPI, and `useTransactionList` holds the rows,
 * the filter and the loading state. Once the UPI status is "CONTENT", an effect loads the list;
 * scrolling, pulling, filtering and retrying then act on the same list store. The header, list,
 * footer and filter sheet use that store directly and therefore need no props.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { askForUpi } from '../../../shared/upi/home/useUpiHome';
import { useUpiManagement } from '../../../shared/upi/useUpiManagement';
import { hitSlopFor, Touchable } from '../../../ui/buttons/Touchable';
import { tinted, VynButton, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { FooterLoader } from '../../../ui/placeholders/FooterLoader';
import { ListError } from '../../../ui/placeholders/ListError';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynList } from '../../../ui/VynList';
import { VynLoader } from '../../../ui/VynLoader';
import { VynText } from '../../../ui/VynText';
import type { TransactionRow } from './formatTransactionList';
import { TransactionFilterModal } from './TransactionFilterModal';
import { ROW_HEIGHT, UpiHistoryTab } from './UpiHistoryTab';
import { useTransactionList } from './useTransactionList';

/**
 * All hooks must stay above the early return. Otherwise, their number would change between renders
 * when the UPI status changes, which React doesn't allow.
 */
export default function UPITransactionList() {
  const navigation = useNavigation();
  const dashboardState = useUpiManagement((state) => state.upiDashboardUiState);
  // Tells apart the two meanings of "HIDDEN". If the button action is null, the status hasn't been
  // read, and the page offers a retry. If there is an action such as "Set up UPI", the customer is
  // known to have no UPI, and the page stays empty.
  const isUnknown = useUpiManagement((state) => state.upiButtonAction === null);
  const uiState = useTransactionList((state) => state.uiState);

  // The list store outlives the page, so the cleanup calls `reset` when the page unmounts. It also
  // runs before each change of the UPI status takes effect, so the rows of an earlier status don't
  // linger.
  useEffect(() => {
    const { getTransactionList, reset } = useTransactionList.getState();
    if (dashboardState === 'CONTENT') getTransactionList();
    return reset;
  }, [dashboardState]);
  // Reads both stores through `getState`, so the checks use the state at the time of the focus,
  // not that of the last render.
  useFocusEffect(() => {
    // Refetches the list after a payment, because customers who don't find their payment here might pay again.
    useTransactionList.getState().renewAfterPayment();
    // Retries loading the UPI status if the home tab couldn't load it.
    if (useUpiManagement.getState().upiDashboardUiState === 'HIDDEN') askForUpi();
  });

  // Customers without UPI have no UPI payments, so the page stays empty for them.
  if (dashboardState === 'HIDDEN' && !isUnknown) return null;
  // "HIDDEN" can only mean an unread status here, because the other case has returned above. The
  // header and the filter sheet also stay after an error, so the customer can try another filter
  // as well as the retry button.
  return (
    <Screen navigation={navigation} barStyle="light-content" statusBgColor={THEME.tabs_top_primary}>
      {dashboardState === 'HIDDEN' && <NotRead onRetry={askForUpi} />}
      {(dashboardState === 'LOADING' || uiState === 'LOADING') && <VynLoader />}
      {(uiState === 'CONTENT' || uiState === 'ERROR') && (
        <>
          <Header />
          {uiState === 'CONTENT' ? (
            <Transactions />
          ) : (
            <NotRead onRetry={useTransactionList.getState().getFreshTransactionList} />
          )}
          <TransactionFilterModal />
        </>
      )}
    </Screen>
  );
}

/**
 * Only sets the flag in the store. The sheet opens because `TransactionFilterModal` is mounted
 * next to this header and reads the same flag.
 */
const Header = () => (
  <View style={styles.header}>
    <VynText size="m" fontStyle="bold" textAlign="left" accessibilityRole="header">
      Transaction History
    </VynText>
    <Touchable
      label="Filter"
      hitSlop={hitSlopFor(24)}
      onPress={() => useTransactionList.getState().changeState({ showFilterModal: true })}
    >
      <Icon name="filter-list" />
    </Touchable>
  </View>
);

/**
 * Serves two failures, so the caller passes the matching retry: `askForUpi` if the UPI status is
 * missing, `getFreshTransactionList` if the list is. The text warns against paying again, because
 * a list that failed to load says nothing about whether a payment went through.
 */
const NotRead = ({ onRetry }: { onRetry: () => void }) => (
  <ListError
    hasFailed
    header="We couldn’t load your transactions"
    description="We can’t show this now. Please try again. Please check here before you repeat a payment."
  >
    <VynButton text="Try again" onPress={onRetry} />
  </ListError>
);

function NoneFound() {
  // One chosen value is enough: a filter with only a month makes this true, and the message then
  // suggests changing the filter.
  const isFiltered = useTransactionList(({ transactionFilter }) =>
    Object.values(transactionFilter).some(Boolean),
  );
  return (
    <ListError
      header="No transactions found!"
      description={
        isFiltered
          ? 'No transactions match your filter. Please change the filter.'
          : 'You do not have any transactions!'
      }
    />
  );
}

function pull(): void {
  // Customers who only use UPI and have no card can't refresh the list by pulling it down. This is intended.
  if (GLOBAL_DATA.skipToUpi !== 'APPROVED') useTransactionList.getState().getFreshTransactionList();
}

/**
 * Loads the next page when the customer scrolls to the end. After an error, only the retry button loads the next page.
 */
function fetchNextPage(): void {
  // Read at the time of the call, so a failure since the last render counts too. Without the
  // check, each scroll to the end would repeat the failed request while `Footer` offers the retry
  // button.
  const { isCutShort, getTransactionList } = useTransactionList.getState();
  if (!isCutShort) getTransactionList();
}

/**
 * The row keys include the index, so they stay distinct even if two rows have the same `id`: an
 * `id` of 7 in the first row gives "UPI_Transaction_7_0". `ROW_HEIGHT` must match the real height
 * of `UpiHistoryTab`, because the list is told this height for each row.
 */
function Transactions() {
  const transactionList = useTransactionList((state) => state.transactionList);
  const refreshing = useTransactionList((state) => state.refreshing);
  return (
    <VynList<TransactionRow>
      rowHeight={ROW_HEIGHT}
      data={transactionList}
      keyExtractor={({ id }, index) => `UPI_Transaction_${id}_${index}`}
      renderItem={({ item }) => <UpiHistoryTab transaction={item} />}
      showsVerticalScrollIndicator={false}
      refreshing={refreshing}
      onRefresh={pull}
      onEndReachedThreshold={0.15}
      onEndReached={fetchNextPage}
      ListEmptyComponent={<NoneFound />}
      ListFooterComponent={<Footer />}
      style={styles.list}
      contentContainerStyle={styles.rows}
    />
  );
}

/**
 * The retry button calls `getTransactionList` directly, because `fetchNextPage` does nothing as
 * long as `isCutShort` is set. The rows that are already loaded stay above this footer.
 */
function Footer() {
  const { refreshing, isCutShort, getTransactionList } = useTransactionList();
  if (!isCutShort) return <FooterLoader refreshing={refreshing} msg="Fetching new transactions" />;
  return (
    <View style={styles.footer}>
      <VynText color={THEME.text_body_main}>We couldn’t load your older transactions</VynText>
      <VynButton
        text="Try again"
        {...tinted}
        width={VynButtonWidthSize.MEDIUM}
        onPress={getTransactionList}
      />
    </View>
  );
}

/**
 * The list spans the whole screen and centers its narrower rows, so a swipe that starts in the
 * side margin scrolls too.
 */
const styles = StyleSheet.create({
  header: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  list: { flex: 1, width: SCREEN_WIDTH },
  rows: { alignItems: 'center' },
  footer: { alignItems: 'center', gap: DIMENSIONS.SPACING.sm, paddingBottom: DIMENSIONS.SPACING.l },
});
