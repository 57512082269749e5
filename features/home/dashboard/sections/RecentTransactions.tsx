/*
 * Shows the latest part of the mini statement on the home tab, or first steps for customers
 * without transactions. The statement and the session decide between the two views. In the
 * transactions view, `QueryContent` gets the failure, the retry and the loading lines, and the
 * rows are added once a statement exists.
 */
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '../../../../core/navigation/AppNavigation';
import { useSession } from '../../../../core/session/GLOBAL_DATA';
import { LineLoader } from '../../../../shared/home/dashboard/LineLoader';
import { miniStatement } from '../../../../shared/transactions/miniStatement';
import { QueryContent } from '../../../../ui/placeholders/QueryContent';
import { DIMENSIONS } from '../../../../ui/theme/THEME';
import { HomeSection } from '../HomeSection';
import { GetStarted } from './GetStarted';
import { NonSwipebleTransactionView } from './NonSwipebleTransactionView';

/**
 * The maximum number of rows: of 8 transactions the first 5 show, and of 3 all show. They keep the
 * order of the statement.
 */
const SHOWN = 5;

export function RecentTransactions({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  const { data: statement, hasFailed } = miniStatement.useData();
  // Customers without a card see `GetStarted` immediately, because they have no transactions to wait for.
  const hasCard = useSession((data) => data.appDashboardState) === 3;
  // A loaded statement decides alone, so a customer with a card but no transactions also gets the
  // first steps. Before it loads, or if loading fails, the card decides: with one, the section
  // below stays and can show loading or the failure.
  if (statement ? statement.transactions.length === 0 : !hasCard)
    return <GetStarted navigation={navigation} />;

  const more = { text: 'See all', onPress: () => navigation.navigate('Analysis') };
  // "See all" appears once there is a statement, so it is absent during the first load. Rows
  // without a transaction ID use their position as the key.
  return (
    <HomeSection title="Recent transactions" more={statement && more}>
      <QueryContent
        what="your transactions"
        hasFailed={hasFailed}
        onRetry={miniStatement.fetchIfNeeded}
        placeholder={<LoadingLines />}
      >
        {statement && (
          <View style={styles.lines}>
            {statement.transactions.slice(0, SHOWN).map((entry, index) => (
              <NonSwipebleTransactionView
                key={entry.transactionId ?? index}
                element={{ item: entry, index }}
                navigation={navigation}
                showSupport
              />
            ))}
          </View>
        )}
      </QueryContent>
    </HomeSection>
  );
}

/**
 * The label describes the placeholder as a whole, because the grey lines have no text for screen
 * readers.
 */
const LoadingLines = () => (
  <View role="status" aria-busy accessibilityLabel="Loading your transactions" style={styles.lines}>
    {[0, 1, 2].map((line) => (
      <LoadingLine key={line} />
    ))}
  </View>
);

/**
 * Copies the shape of a row, with an icon and two lines of text. The 44 wide square becomes a
 * circle through the radius of 22 in `loadingIcon`.
 */
const LoadingLine = () => (
  <View style={styles.loading}>
    <View style={styles.loadingIcon}>
      <LineLoader width={44} height={44} />
    </View>
    <View style={styles.loadingTexts}>
      <LineLoader width="70%" height={14} />
      <LineLoader width="40%" height={12} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  lines: { paddingVertical: DIMENSIONS.SPACING.s },
  loading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.s,
  },
  loadingIcon: { borderRadius: 22, overflow: 'hidden' },
  loadingTexts: { flex: 1, gap: DIMENSIONS.SPACING.s },
});
