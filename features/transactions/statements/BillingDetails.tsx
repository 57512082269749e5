/*
 * Shows the outstanding amount, repayments and dues of one bill, with a way to the older
 * statements. BillingDetails chooses between the summary in the route and the one in the shared
 * billSummary store, and Billing draws the chosen one. A refetch can change the page only through
 * that store, because the route parameter stays as it was when the page opened.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { writtenDay } from '../../../core/helpers/dayRecords';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import {
  type BillSummary,
  billSummary,
  billSummaryOf,
  type ListedRepayment,
} from '../../../shared/cardBill/billSummary';
import type { PaymentState } from '../../../shared/cardBill/paymentStateOf';
import { namedOutstanding } from '../../../shared/repayment/namedOutstanding';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { useSettledDues } from '../../../shared/repayment/settlement';
import { ActionRow } from '../../../ui/boxes/ActionRow';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { getMoney } from '../../../ui/money/getMoney';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Redirect } from '../../../ui/Redirect';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { getCustomerBillSummary } from './getCustomerBillSummary';
import { InfoModal } from './InfoModal';

const title = 'Billing Details';

/**
 * Shows the details of a bill. The bill comes from the route parameters. It is only refetched after a payment, or if
 * the customer pulls down to refresh.
 */
export default function BillingDetails() {
  const given = useParams('BillingDetails')?.billSummary;
  // The function itself is passed, so React calls it once, on the first render. The result stays
  // fixed as the summary that was stored when the page opened, and later renders compare against
  // it.
  const [before] = useState(billSummary.getData);
  const known = billSummary.useData(({ data }) => data);
  // Refetches on focus only if a summary is stored and the store says that it needs a fetch. With
  // an empty store, the page keeps to the bill from the route and requests nothing here.
  useFocusEffect(() => {
    if (billSummary.getData() && billSummary.needsFetch()) billSummary.fetchIfNeeded();
  });
  // This return must stay below the hooks, because React needs the same hooks to run in the same
  // order on each render.
  if (!given) return <Redirect to="QuorvelStatement" />;
  // The comparison is by identity. If the store held A on opening and still holds A, newer is
  // undefined and the bill from the route is shown. Once the store holds another object B, B is
  // shown instead. An emptied store also falls back to the route, through the ?? below.
  const newer = known === before ? undefined : known;
  return <Billing summary={newer ?? billSummaryOf(given)} />;
}

/**
 * The Record type over PaymentState makes the type check fail if a new state is added without a
 * label here.
 */
const states: Readonly<Record<PaymentState, string>> = {
  success: 'Received',
  pending: 'Pending',
  aborted: 'Cancelled',
  failed: 'Failed',
};

/**
 * Rendered only after the redirect check in BillingDetails, so its hooks can rely on a summary.
 */
function Billing({ summary }: { summary: BillSummary }) {
  const navigation = useNavigation();
  const [showsInfo, setShowsInfo] = useState(false);
  const { billedSummary: bill, currentOutstanding, previousStatements = [] } = summary;
  // The defaults cover a summary without currentOutstanding: coTotal is then undefined and
  // repayments is an empty list, so both panels are left out.
  const { coTotal, repayments = [] } = currentOutstanding ?? {};
  // Compared with undefined because 0 is a real amount that must be shown. The button that
  // explains the amount needs coTotal >= 0, so it appears for 0 and 250 but not for -250, where
  // only the line from namedOutstanding remains.
  const outstanding = coTotal !== undefined && namedOutstanding('Current outstanding', coTotal);
  // While there are settled dues, their rest takes the place of the remaining amount due. The
  // other lines of the bill stay.
  const settledDues = useSettledDues(summary);
  const open = (item: ListedRepayment) => navigation.navigate('RePaymentDetails', { element: { item } });

  return (
    <RepaymentPage title={title} onRefresh={() => void getCustomerBillSummary()}>
      {outstanding && (
        <View style={styles.card}>
          <Line label={outstanding.title} amount={outstanding.amount} isBold />
          {coTotal >= 0 && (
            <UnderlineButton
              text="What is this amount?"
              fontSize="xxs"
              btnStyle={styles.start}
              onPress={() => setShowsInfo(true)}
            />
          )}
        </View>
      )}
      {repayments.length > 0 && (
        <View style={styles.list}>
          {repayments.map((item) => (
            <ActionRow
              key={item.transactionToken}
              isInCard
              icon="receipt"
              title={`Payment of ${getMoney(item.amount)}`}
              text={states[item.state]}
              onPress={() => open(item)}
            />
          ))}
        </View>
      )}
      {bill?.tad !== undefined && (
        <View style={styles.card}>
          <Line label="Total amount due" amount={bill.tad} isBold />
          <Line label="Minimum of this bill" amount={bill.mad} />
          <Line label="Paid so far" amount={bill.repayments} />
          {settledDues ? (
            <Line label="Settlement amount left" amount={settledDues.rest} />
          ) : (
            <Line label="Remaining amount due" amount={bill.remainingDue} />
          )}
          {writtenDay(bill.dueDate) && (
            <VynText size="xxs" color={THEME.text_gray} textAlign="left">
              {`Due on ${writtenDay(bill.dueDate)}`}
            </VynText>
          )}
        </View>
      )}
      {previousStatements.length > 0 && (
        <ActionRow
          icon="history"
          title="Previous Statement"
          onPress={() => navigation.navigate('PreviousStatementList', { billSummary: summary })}
        />
      )}
      <InfoModal showInfoModal={showsInfo} setInfoModal={setShowsInfo} />
    </RepaymentPage>
  );
}

/**
 * An undefined amount removes the whole line, so callers can pass optional fields of the bill
 * unchecked. An amount of 0 is still shown.
 */
const Line = ({ label, amount, isBold }: { label: string; amount?: number; isBold?: boolean }) =>
  amount === undefined ? null : (
    <View style={styles.line}>
      <VynText fontStyle={isBold ? 'bold' : 'normal'} textAlign="left" style={styles.label}>
        {label}
      </VynText>
      <MoneyComp amount={amount} size="xs" fontStyle={isBold ? 'bold' : 'normal'} />
    </View>
  );

const styles = StyleSheet.create({
  card: { gap: DIMENSIONS.SPACING.sm, padding: DIMENSIONS.SPACING.r, ...PANEL_STYLE },
  list: { paddingVertical: DIMENSIONS.SPACING.xs, ...PANEL_STYLE },
  line: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  label: { flex: 1 },
  start: { alignSelf: 'flex-start' },
});
