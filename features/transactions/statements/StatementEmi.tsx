/*
 * Decides between four outcomes for converting the bill: a placeholder while the plan loads, a
 * banner with its drawer, a row that explains why conversion isn't possible, or nothing. The plan
 * and the intent come from shared stores, and fetching the plan is left to the page around it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { analytics } from '../../../platform/analytics';
import { balanceEmiIntent } from '../../../shared/emi/balanceEmiIntent';
import { balanceEmiPlan } from '../../../shared/emi/balanceEmiPlan';
import { BalanceEmiBanner } from '../../../shared/emi/bill/BalanceEmiBanner';
import { BalanceEmiDrawer } from '../../../shared/emi/bill/BalanceEmiDrawer';
import { NoBalanceEmiDrawer } from '../../../shared/emi/bill/NoBalanceEmiDrawer';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS } from '../../../ui/theme/THEME';

const pageName = 'Quorvelstatement';

/**
 * Row with which the customer converts the bill to EMIs. If the bill can't be converted, a tap on the row explains why.
 */
export function StatementEmi({
  navigation,
}: {
  navigation: Pick<ScreenNavigation, 'navigate' | 'isFocused'>;
}) {
  const { data: plan, isLoading } = balanceEmiPlan.useData();
  // True while the balanceEmiIntent store holds data. This component needs only its presence, not
  // its content.
  const isAwaited = balanceEmiIntent.useData(({ data }) => Boolean(data));
  const [showsReason, setShowsReason] = useState(false);
  // Shared by the banner and the row, so a tap is logged under the same event whether or not the
  // bill can be converted.
  const logPress = () => analytics.event('Action_CAConvertBalEmi', { pageName });
  if (isLoading) return <Skeleton style={styles.placeholder} />;
  // A stored intent is enough to show the banner, even if the plan is missing or not eligible.
  // This check must stay before the one for displayReason, or a waiting intent without a reason
  // would render nothing.
  if (plan?.eligible || isAwaited)
    return (
      <>
        <BalanceEmiBanner
          navigation={navigation}
          pageName={pageName}
          action="PayInInstallment"
          onPress={logPress}
        />
        <BalanceEmiDrawer navigation={navigation} />
      </>
    );
  // With no plan or no reason there is nothing to explain, so the row is left out. Below this line
  // plan.displayReason is known to be set.
  if (!plan?.displayReason) return null;
  return (
    <>
      <ActionRow
        icon="insert-chart"
        title="Convert this bill to EMIs"
        text="EMIs are not available now. Tap to see why."
        onPress={() => {
          logPress();
          setShowsReason(true);
        }}
      />
      <NoBalanceEmiDrawer
        showBalanceEmiDrawer={showsReason}
        handleNoBalanceEmiDrawer={() => setShowsReason(false)}
        displayReason={plan.displayReason}
      />
    </>
  );
}

const styles = StyleSheet.create({
  placeholder: { height: 40, margin: DIMENSIONS.SPACING.r, borderRadius: DIMENSIONS.BORDER_RADIUS_1 },
});
