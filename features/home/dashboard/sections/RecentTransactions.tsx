import { StyleSheet, View } from 'react-native';
import { useShallow } from 'zustand/react/shallow';
import type { AppNavigator } from '../../../../core/navigation/AppNavigator';
import { UnderlineButton } from '../../../../ui/buttons/UnderlineButton';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { getBalanceDetails, getMiniStatementData } from '../data/miniStatement';
import { useHomeTab } from '../data/useHomeTab';
import { HomeSection } from '../HomeSection';
import { LineLoader } from '../LineLoader';
import { GetStarted } from './GetStarted';
import { TransactionLine } from './TransactionLine';

const SHOWN = 5;

/** The newest transactions of the mini statement. */
export function RecentTransactions({ navigation }: { navigation: Pick<AppNavigator, 'navigate'> }) {
  const { isLoading, hasFailed, statement } = useHomeTab(
    useShallow((state) => ({
      isLoading: state.showTransactionLoader,
      hasFailed: state.transactionFetchError,
      statement: state.amountData,
    })),
  );
  const entries = statement?.transactions?.slice(0, SHOWN) ?? [];

  if (isLoading && !statement)
    return (
      <HomeSection title="Recent transactions">
        <View aria-busy accessibilityLabel="Loading your transactions" style={styles.lines}>
          {[0, 1, 2].map((line) => (
            <LoadingLine key={line} />
          ))}
        </View>
      </HomeSection>
    );
  if (!statement && hasFailed)
    return (
      <HomeSection title="Recent transactions">
        <View style={styles.message}>
          <VynText color={THEME.text_body_main}>Your transactions are not available right now.</VynText>
          <UnderlineButton text="Try again" color="primary" fontStyle="semiBold" onPress={tryAgain} />
        </View>
      </HomeSection>
    );
  if (entries.length === 0) return <GetStarted navigation={navigation} />;

  const more = { text: 'See all', onPress: () => navigation.navigate('Analysis') };
  return (
    <HomeSection title="Recent transactions" more={more}>
      <View style={styles.lines}>
        {entries.map((entry, index) => (
          <TransactionLine
            key={entry.transactionId ?? index}
            entry={entry}
            onPress={() => navigation.navigate('TransactionsDetails', { transactionId: entry.transactionId })}
          />
        ))}
      </View>
    </HomeSection>
  );
}

function tryAgain() {
  useHomeTab.setState({ showTransactionLoader: true, transactionFetchError: false });
  getMiniStatementData();
  // They mostly fail together, and nothing else offers to read the balance again.
  getBalanceDetails();
}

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
  message: { padding: DIMENSIONS.SPACING.l, gap: DIMENSIONS.SPACING.sm, alignItems: 'center' },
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
