/*
 * Loads the active settlement and shows its months, with a button for the next amount. Gaining
 * focus, returning to the foreground and retrying after a failure all go through the same load
 * function. The instalments from the result feed both the month view and settlementDues, whose
 * result decides whether the button appears, what it says and what the payment receives.
 */
import { useOnForeground } from '../../../core/helpers/useOnForeground';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { openSettlementPayment, settlement, settlementDues } from '../../../shared/repayment/settlement';
import { VynButton } from '../../../ui/buttons/VynButton';
import { getMoney } from '../../../ui/money/getMoney';
import { ListError } from '../../../ui/placeholders/ListError';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { PANEL_STYLE } from '../../../ui/theme/THEME';
import { SettlementMonths } from './SettlementMonths';

/** Shows the monthly amounts of an active settlement, with a button that pays the next amount. */
export default function RepaymentSettle() {
  const navigation = useNavigation();
  const { data, isLoading, hasFailed } = settlement.useData();
  // Invalidation comes first, so that the fetch counts as needed. In the opposite order, data from
  // before a payment could stay on the page.
  const load = () => {
    settlement.invalidate();
    settlement.fetchIfNeeded();
  };
  useFocusEffect(load);
  useOnForeground(load);

  // Missing data becomes an empty list, so the dues can be computed before the first load ends. On
  // its own, an empty list therefore doesn't mean that nothing is owed; isKnown tells the two
  // cases apart.
  const instalments = data?.instalments ?? [];
  const dues = settlementDues({ instalments });
  // During a refetch, the settlement counts as unknown and the Pay button is hidden, because the customer may have paid
  // an instalment meanwhile.
  const isKnown = data !== undefined && !isLoading && !hasFailed;
  // The months need only instalments, while the button and the message about nothing to pay also
  // wait for isKnown.
  return (
    <RepaymentPage
      title="Your settlement"
      footer={
        isKnown &&
        dues.next > 0 && (
          <VynButton
            text={`Pay ${getMoney(dues.next)}`}
            onPress={() => openSettlementPayment(navigation.navigate, dues)}
          />
        )
      }
    >
      <QueryContent
        what="your settlement"
        hasFailed={hasFailed}
        onRetry={load}
        placeholder={<Skeleton style={{ height: 360, borderRadius: PANEL_STYLE.borderRadius }} />}
      >
        {instalments.length > 0 && <SettlementMonths instalments={instalments} />}
        {instalments.length === 0 && isKnown && (
          <ListError header="You have no settlement amount to pay right now." description="" />
        )}
      </QueryContent>
    </RepaymentPage>
  );
}
