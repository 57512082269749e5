import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { monthBack } from '../../../core/helpers/monthsBack';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTabLeft } from '../../../core/navigation/useTabLeft';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { familyList } from '../../../shared/family/familyList';
import { pointsBalance } from '../../../shared/rewards/points/pointsBalance';
import { DraggedRowSheets } from '../../../shared/transactions/row/DraggedRowSheets';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { VynButton } from '../../../ui/buttons/VynButton';
import { TypeSelector, type TypeSelectorHandle } from '../../../ui/forms/TypeSelector';
import { ListError } from '../../../ui/placeholders/ListError';
import { ListLoader } from '../../../ui/placeholders/ListLoader';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { budget, followBudget } from '../budget/budget';
import { openBudgetBenefits } from '../budget/openBudgetBenefits';
import { PlannerInvitation } from '../budget/PlannerInvitation';
import { membersToChoose } from '../filter/members';
import { SpendFilterSheet } from '../filter/SpendFilterSheet';
import { useSpendFilter } from '../filter/useSpendFilter';
import { CategorywiseTransactions } from '../groups/CategorywiseTransactions';
import { MerchantwiseTransactions } from '../groups/MerchantwiseTransactions';
import { cardSpends, followPurchases, totalOf } from './cardSpends';
import { ListHead } from './ListHead';
import { MonthList } from './MonthList';
import { NoTransactions } from './NoTransactions';
import { SpendsHeader } from './SpendsHeader';
import { TrackBalanceBanner } from './TrackBalanceBanner';

const views = ['Transactions', 'Categories', 'Merchants'].map((name, id) => ({ id, name, enabled: true }));
const [LIST, CATEGORIES, MERCHANTS] = [0, 1, 2];

/** Spending analysis of the card: transactions by month, by category and by merchant. */
export default function DashBoardAnalysis() {
  const navigation = useNavigation();
  const given = useParams('card');
  const [tabSelected, setTabSelected] = useState(LIST);
  const selector = useRef<TypeSelectorHandle>(null);

  useFocusEffect(() => {
    analytics.event('Page_DashBoardAnalysis', { screen: 'Spends' });
    setTabSelected(LIST);
    selector.current?.setSelected(LIST);
    const { applied, refresh } = useSpendFilter.getState();
    const [first] = cardSpends.getState().months;
    // Refetches if a new month has started since the last visit, because the filter counts months back from the current
    // month.
    if (first && first.fromDate !== monthBack(applied.back).fromDate) refresh();
    else followPurchases();
    followBudget();
    familyList.fetchIfNeeded();
    // Loads the points balance, which decides which transactions can be paid with reward points.
    pointsBalance.fetchIfNeeded();
  });
  // Resets the filter when the customer leaves the tab, so that the next visit shows all transactions again.
  useTabLeft(useSpendFilter.getState().reset);
  // Each navigation with parameters creates a new `given` object, so this effect runs even if the values are the same
  // as before.
  useEffect(() => {
    const { refresh, showMember } = useSpendFilter.getState();
    const { months, running } = cardSpends.getState();
    if (given?.memberFilter) showMember(given.memberFilter);
    else if (months.length === 0 && !running) refresh();
  }, [given]);

  const { months, running, hasFailed, hasEnded, loadMore } = cardSpends();
  const { back, members, paymentType } = useSpendFilter((state) => state.applied);
  // The lists by category and by merchant only contain spends, so their total ignores the payment type that is selected
  // in the filter.
  const kind = tabSelected === LIST ? paymentType : undefined;
  const [newest] = months;
  const isFound = months.some(({ data }) => data.length > 0);
  const total = newest && totalOf(newest, kind);
  const title = newest?.title ?? monthBack(back).title;
  const isForAll = members.length === 0;
  // Stores the month's total for `BudgetMonthlySpends`, where the customer creates a budget. The total is null if the
  // filter selects single family members, because their spends aren't the total of the card.
  useEffect(() => {
    GLOBAL_DATA.month = newest?.title ?? null;
    GLOBAL_DATA.spends = newest && isForAll ? totalOf(newest) : null;
  }, [newest, isForAll]);

  const { data: plan, hasFailed: isPlanUnknown } = budget.useData();
  const mayPlan = plan !== undefined && !isPlanUnknown;
  const hasNoPlan = mayPlan && !plan.optIn;
  familyList.useData();
  const chosen = membersToChoose().filter(({ realId }) => members.includes(realId));

  const head = (
    <ListHead month={tabSelected === LIST ? newest : undefined}>
      {tabSelected === LIST && <TrackBalanceBanner />}
      {hasNoPlan && tabSelected === LIST && (
        <ActionRow
          icon="insert-chart"
          title="Plan your monthly spending"
          text="Set a budget and see how much you spend with your card"
          onPress={() => openBudgetBenefits(navigation, 'BudgetBanner')}
        />
      )}
    </ListHead>
  );
  /**
   * Returns a loader or a message if there are no transactions or groups to show. The header stays visible, so that the
   * customer can change the filter.
   */
  const placeholder = () => {
    // The groups by category and by merchant have their own message for a month without spends.
    if (tabSelected !== LIST && (newest || hasEnded)) return undefined;
    if (newest && (isFound || hasFailed)) return undefined;
    if (!hasFailed)
      return hasEnded ? <NoTransactions /> : <ListLoader loaderType="TRANSACTION_LIST" noOfLoader={6} />;
    return (
      <ListError
        hasFailed
        header="We couldn’t load your transactions"
        description="We can’t show this now. Please try again."
      >
        <VynButton text="Try again" onPress={loadMore} />
      </ListError>
    );
  };
  const content = () => {
    const parts = { head, placeholder: placeholder() };
    if (tabSelected === CATEGORIES) return <CategorywiseTransactions month={newest} {...parts} />;
    if (tabSelected === MERCHANTS) return <MerchantwiseTransactions month={newest} {...parts} />;
    return <MonthList {...parts} />;
  };
  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.bg_primary_background}
    >
      <View style={styles.top}>
        <SpendsHeader
          title={`Total ${kind ?? 'Spends'} in ${title}`}
          members={chosen.map(({ memberName }) => memberName)}
          total={total}
          isLoading={running !== undefined}
          budget={mayPlan && plan.optIn ? plan : undefined}
          onSetBudget={hasNoPlan && tabSelected !== LIST ? () => openBudgetBenefits(navigation) : undefined}
        />
        <TypeSelector ref={selector} typeData={views} onIndexChange={({ id }) => setTabSelected(id)} />
      </View>
      <View style={styles.content}>{content()}</View>
      <SpendFilterSheet isForList={tabSelected === LIST} />
      <PlannerInvitation isWanted={hasNoPlan} />
      <DraggedRowSheets />
    </Screen>
  );
}

const styles = StyleSheet.create({
  top: { paddingBottom: DIMENSIONS.SPACING.sm, backgroundColor: THEME.bg_white },
  content: { flex: 1 },
});
