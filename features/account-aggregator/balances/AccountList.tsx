/*
 * Shows the balances of the customer's linked accounts with their total, and polls while the
 * backend is still collecting them. Focusing the page refreshes the shared `accountsBalances`
 * query, whose data feeds the list and the total. If the page was opened with `showPendingBar`, a
 * loop also asks `trackStatus` for progress until the status is `ACCOUNTS` and the balances have
 * been read. Pressing a card opens its details with the account as a parameter.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { trackStatus } from '../../../shared/account-aggregator/trackStatus';
import { InfoNoteContainer } from '../../../ui/boxes/InfoNoteContainer';
import { VynButton } from '../../../ui/buttons/VynButton';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { PullToRefresh } from '../../../ui/PullToRefresh';
import { ListError } from '../../../ui/placeholders/ListError';
import { ListLoader } from '../../../ui/placeholders/ListLoader';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { TrackedAccountCard } from './TrackedAccountCard';
import { accountsBalances, totalBalanceOf } from './trackedAccounts';

/**
 * Pause between the end of one round of polling and the start of the next. The time the requests
 * take is added to it.
 */
const POLL_INTERVAL_MS = 3000;

export default function AccountList() {
  const navigation = useNavigation();
  const params = useParams('AccountList');
  /**
   * Copy of `params`, stored when all accounts are loaded. The note about pending accounts then stays hidden until the
   * page is opened with new parameters.
   */
  const [settled, setSettled] = useState<typeof params>();
  // Compares objects by identity. With `showPendingBar: true`, this is true at first because
  // `settled` is undefined, becomes false once `settled` holds this same `params` object, and is
  // true again for a new object. Without parameters it is false.
  const isPending = params?.showPendingBar === true && params !== settled;
  const { data: accounts, hasFailed } = accountsBalances.useData();
  // Marks the cached balances as outdated first, because `fetchIfNeeded` is meant to load only
  // when that is necessary. Also used for pulling down the list.
  const refetch = () => {
    accountsBalances.invalidate();
    accountsBalances.fetchIfNeeded();
  };
  // Loads the balances on focus even if nothing is pending, and starts polling only for pending
  // accounts. The first round begins 3 seconds later, so it doesn't compete with the request just
  // sent.
  useFocusEffect(() => {
    refetch();
    if (!isPending) return undefined;
    let timer = setTimeout(follow, POLL_INTERVAL_MS);
    let isInFront = true;
    // Waits for each response before sending the next request, because `refetch` discards the response of an earlier
    // request that is still running. With a slow connection, no response would ever be used.
    async function follow() {
      // A failed status request becomes `undefined`, which counts as "not ready", so one lost
      // response doesn't end the polling. The status is read before the balances: in the other
      // order, accounts that arrive between the two requests would be missing from the list when
      // polling stops.
      const status = await trackStatus.refetch().catch(() => undefined);
      const isRead = await accountsBalances.refetch().then(
        () => true,
        () => false,
      );
      // Both conditions are needed. If the status is `ACCOUNTS` but reading the balances failed,
      // another round follows, because the list would otherwise stay without the new accounts.
      if (status === 'ACCOUNTS' && isRead) setSettled(params);
      else if (isInFront) timer = setTimeout(follow, POLL_INTERVAL_MS);
    }
    // Clearing the timer cancels a round that hasn't started. A round already waiting for a
    // response can't be cancelled this way, so `isInFront` keeps it from setting another timer
    // after the customer has left.
    return () => {
      isInFront = false;
      clearTimeout(timer);
    };
  });

  return (
    <ScreenWithHeader
      navigation={navigation}
      title="Track Balance"
      footer={
        <VynButton text="Link a bank account" onPress={() => navigation.navigate('AccountAggregator')} />
      }
    >
      {hasFailed && <View style={styles.gap} />}
      <QueryContent
        what="your balances"
        hasFailed={hasFailed}
        onRetry={accountsBalances.fetchIfNeeded}
        placeholder={<ListLoader noOfLoader={4} loaderHeight={110} />}
      >
        {accounts && (
          <FlatList
            data={accounts}
            keyExtractor={({ linkedRefNumber }, place) => linkedRefNumber ?? `at ${place}`}
            renderItem={({ item: account }) => (
              <TrackedAccountCard
                account={account}
                onPress={() => navigation.navigate('AccountDetails', { account })}
              />
            )}
            ListHeaderComponent={
              <View style={styles.head}>
                {isPending && <InfoNoteContainer text="We are fetching your account details" />}
                {accounts.length > 0 && (
                  <View style={styles.total}>
                    <VynText size="xxs" color={THEME.text_body_main}>
                      Total balance
                    </VynText>
                    <MoneyComp
                      amount={totalBalanceOf(accounts) ?? '₹ –'}
                      size="xxl"
                      textColor={THEME.text_blue}
                    />
                  </View>
                )}
              </View>
            }
            ListEmptyComponent={
              isPending ? (
                <ListLoader noOfLoader={1} loaderHeight={110} />
              ) : (
                <ListError
                  header="You haven’t linked a bank account yet"
                  description="Link an account at another bank to see its balance here."
                />
              )
            }
            refreshControl={<PullToRefresh onRefresh={refetch} />}
            contentContainerStyle={styles.list}
          />
        )}
      </QueryContent>
    </ScreenWithHeader>
  );
}

const styles = StyleSheet.create({
  gap: { height: DIMENSIONS.SPACING.r },
  list: { gap: DIMENSIONS.SPACING.sm, paddingTop: DIMENSIONS.SPACING.r, paddingBottom: DIMENSIONS.SPACING.l },
  head: { alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  total: { alignItems: 'center', gap: DIMENSIONS.SPACING.xs, paddingBottom: DIMENSIONS.SPACING.s },
});
