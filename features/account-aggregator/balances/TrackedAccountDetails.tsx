/*
 * Shows one linked account with its transactions below a header that shrinks on scrolling. The
 * account arrives as a navigation parameter, and its consent and reference number select the query
 * for the transactions. The list writes its scroll position into an animated value that
 * `BankDetails` reads. Refreshing reloads the transactions and the balances together, so header
 * and list stay in step.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { ListError } from '../../../ui/placeholders/ListError';
import { ListLoader } from '../../../ui/placeholders/ListLoader';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Redirect } from '../../../ui/Redirect';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynList } from '../../../ui/VynList';
import { BankDetails, HEADER_MAX_HEIGHT, HEADER_MIN_HEIGHT } from './BankDetails';
import { ROW_HEIGHT, TransactionDetails } from './TransactionDetails';
import {
  accountsBalances,
  type BankTransaction,
  type TrackedAccount,
  transactionsOf,
} from './trackedAccounts';

export default function TrackedAccountDetails() {
  const navigation = useNavigation();
  const account = useParams('AccountDetails')?.account;
  // The page can't show anything without an account, so it sends the customer to the list to
  // choose one. `Transactions` is a separate component, so its hooks run only when an account
  // exists.
  if (!account) return <Redirect to="AccountList" />;
  return (
    <Screen navigation={navigation}>
      <CommonHeader text="Account Details" onBackPress={navigation.goBack} />
      <Transactions account={account} />
    </Screen>
  );
}

/**
 * `opened` is the account as it was when the customer pressed it. It fills the header until a
 * newer copy is found in the shared balances.
 */
function Transactions({ account: opened }: { account: TrackedAccount }) {
  const { consentId = '', linkedRefNumber = '' } = opened;
  // Looks the account up again by its reference number, so a refreshed balance appears in the
  // header although the navigation parameter stays unchanged.
  const newest = accountsBalances.useData(({ data }) =>
    data?.find((each) => each.linkedRefNumber === linkedRefNumber),
  );
  const query = transactionsOf({ consentHandlerId: consentId, linkedRef: linkedRefNumber });
  const { data: transactions, hasFailed } = query.useData();
  // The initializer function creates the animated value once. A new value on a later render would
  // disconnect the header from the scroll position.
  const [scrollOffsetY] = useState(() => new Animated.Value(0));
  // Height of the area shared by header and list, 0 until the first layout has been measured.
  const [room, setRoom] = useState(0);
  useEffect(() => {
    query.fetchIfNeeded();
  }, [query]);

  // The header only shrinks if the list is long enough to scroll.
  const isLong = (transactions?.length ?? 0) * ROW_HEIGHT > room - HEADER_MIN_HEIGHT;
  // The native driver can't animate layout properties such as the `height` and `marginTop` of the
  // header, so the events are handled in JavaScript.
  const onScroll = Animated.event([{ nativeEvent: { contentOffset: { y: scrollOffsetY } } }], {
    useNativeDriver: false,
  });
  // Both requests run at the same time. One `catch` covers them, so two failures still lead to a
  // single toast. Without loaded transactions no toast appears, as `QueryContent` takes the place
  // of the list and reports the failure there.
  const refresh = () =>
    Promise.all([query.refetch(), accountsBalances.refetch()]).catch((error) => {
      // Shows the error in a toast after a failed refresh, because the page still shows the old transactions.
      if (query.getData()) showErrorToast(error, {}, 'Something went wrong! Please try again later.', 'long');
    });
  return (
    <View style={styles.fill} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}>
      {transactions ? (
        <VynList<BankTransaction>
          data={transactions}
          rowHeight={ROW_HEIGHT}
          keyExtractor={(_, place) => String(place)}
          renderItem={({ item }) => <TransactionDetails transaction={item} />}
          ListEmptyComponent={
            <ListError
              header="No transactions yet"
              description="Your bank hasn’t sent us any transactions for this account."
            />
          }
          showsVerticalScrollIndicator={false}
          onScroll={isLong ? onScroll : undefined}
          scrollEventThrottle={18}
          contentContainerStyle={styles.list}
        />
      ) : (
        <View style={styles.list}>
          <QueryContent
            what="your transactions"
            hasFailed={hasFailed}
            onRetry={query.fetchIfNeeded}
            placeholder={<ListLoader noOfLoader={10} loaderHeight={46} />}
          />
        </View>
      )}
      <BankDetails bankDetails={newest ?? opened} scrollOffsetY={scrollOffsetY} onRefresh={refresh} />
    </View>
  );
}

/**
 * The top padding of 233 + 30 = 263 makes the first row or the placeholder start below the full
 * header, which lies over this area.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  list: { paddingTop: HEADER_MAX_HEIGHT + 30, paddingBottom: DIMENSIONS.SPACING.l },
});
