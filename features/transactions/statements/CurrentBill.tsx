/*
 * Turns the statement state of a bill into the matching card: dues to pay, a paid bill or nothing
 * to pay. A settlement replaces the card for dues with its own card and payment route. Below the
 * cards come the PDF download, the current outstanding and a link that hands the whole summary to
 * the billing details page. Both explanations share one piece of state, which the two InfoModal
 * instances at the end read.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import type { BillSummary } from '../../../shared/cardBill/billSummary';
import { dueOf } from '../../../shared/cardBill/lastBill';
import { BillButton, BillCard } from '../../../shared/home/dashboard/bill/BillCard';
import { dueBadge, dueTitle, progressText, withoutBill } from '../../../shared/home/dashboard/bill/dues';
import { SettledBill } from '../../../shared/home/dashboard/bill/SettledBill';
import { namedOutstanding } from '../../../shared/repayment/namedOutstanding';
import { openSettlementPayment, useSettledDues } from '../../../shared/repayment/settlement';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { DownloadButton } from './DownloadButton';
import { InfoModal } from './InfoModal';

/**
 * States that count as paid. They decide which card is shown and also keep isDue false, so a new
 * paid state must be added here or it is treated as due.
 */
const paid: readonly string[] = ['FULLY_PAID', 'GENERATED_FULLY_PAID'];

interface CurrentBillProps {
  summary: BillSummary;
  navigation: Pick<AppNavigation, 'navigate'>;
}

export function CurrentBill({ summary, navigation }: CurrentBillProps) {
  // Names the open explanation, or null if none is open. A single value instead of two flags means
  // that the two drawers can't be open together.
  const [explained, setExplained] = useState<'tad' | 'outstanding' | null>(null);
  // Ignores the boolean that InfoModal passes to setInfoModal. That is enough because InfoModal
  // only calls it with false, to close.
  const hide = () => setExplained(null);
  const { billedSummary: bill = {}, lastBilledTadSummary, currentOutstanding } = summary;
  // A summary without a billed part, or a bill without a state, is handled as "NOT_GENERATED". The
  // empty default for bill above lets this line read the fields without a check.
  const { statementState: state = 'NOT_GENERATED', tad } = bill;
  // Works by exclusion: a state is due if it is neither in the paid list nor a key of withoutBill.
  // "FULLY_PAID" gives false and leads to the paid card, while a state that neither place knows
  // gives true and leads to a card with "Pay Now".
  const isDue = !paid.includes(state) && !Object.hasOwn(withoutBill, state);
  const billDate = lastBilledTadSummary?.billDate;
  // If set, this hides only the card with "Pay Now". The paid card and the one for nothing to pay
  // depend on the state alone.
  const settledDues = useSettledDues(summary);
  const coTotal = currentOutstanding?.coTotal;
  // False if there is no total, which leaves out the panel. A total of 0 passes the check and is
  // shown.
  const outstanding = coTotal !== undefined && namedOutstanding('Current outstanding', coTotal);

  return (
    <>
      {settledDues && (
        <SettledBill
          bill={bill}
          dues={settledDues}
          onPay={() => openSettlementPayment(navigation.navigate, settledDues)}
        />
      )}
      {isDue && !settledDues && (
        <BillCard
          title={dueTitle(bill)}
          badge={dueBadge(bill)}
          amount={dueOf(bill)}
          text={progressText(bill)}
        >
          <BillButton text="Pay Now" onPress={() => navigation.navigate('ConfirmAmount')} />
        </BillCard>
      )}
      {paid.includes(state) && (
        <BillCard title="Total amount due" badge={{ text: 'Bill paid', tone: 'good' }} amount={tad} />
      )}
      {Object.hasOwn(withoutBill, state) && (
        <BillCard
          title="Nothing to pay"
          badge={{ text: 'No dues', tone: 'good' }}
          text={withoutBill[state]}
        />
      )}
      {billDate && <DownloadButton billDate={billDate} />}
      {(isDue || paid.includes(state)) && (
        <UnderlineButton
          text="What is the total amount due?"
          fontSize="xxs"
          onPress={() => setExplained('tad')}
        />
      )}
      {outstanding && (
        <View style={styles.card}>
          <View style={styles.line}>
            <VynText color={THEME.text_body_main} textAlign="left" style={styles.text}>
              {outstanding.title}
            </VynText>
            <MoneyComp amount={outstanding.amount} size="m" />
          </View>
          <View style={styles.line}>
            {coTotal >= 0 && (
              <UnderlineButton
                text="What is this amount?"
                fontSize="xxs"
                onPress={() => setExplained('outstanding')}
              />
            )}
            <UnderlineButton
              text="Billing details"
              fontSize="xxs"
              onPress={() => navigation.navigate('BillingDetails', { billSummary: summary })}
            />
          </View>
        </View>
      )}
      <InfoModal
        showInfoModal={explained === 'tad'}
        setInfoModal={hide}
        text="This is the full amount of your bill. Pay all of it by the due date to avoid interest."
      />
      <InfoModal showInfoModal={explained === 'outstanding'} setInfoModal={hide} />
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: DIMENSIONS.SPACING.sm, padding: DIMENSIONS.SPACING.r, ...PANEL_STYLE },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: DIMENSIONS.SPACING.r,
  },
  text: { flex: 1 },
});
