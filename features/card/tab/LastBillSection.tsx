/*
 * Shows what the customer still has to pay on the last bill. `LastBillSection` reads the query and
 * leaves loading and failure to `QueryContent`; `Bill` then chooses between one sentence and an
 * amount with a button. If there is a debt settlement, it takes the place of the bill in the
 * amount, the caption and the target of the button.
 */
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { TabSection } from '../../../shared/card/TabSection';
import { type BillLastStatus, dueOf, lastBillWithOutstanding } from '../../../shared/cardBill/lastBill';
import { dueText } from '../../../shared/repayment/bill/dueText';
import { openSettlementPayment, useSettledDues } from '../../../shared/repayment/settlement';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { useCardTab } from './useCardTab';

/** Texts for a bill on which nothing is due, by statement status. */
const paidTexts: Record<string, string> = {
  NOT_GENERATED: 'You don’t have a bill yet.',
  FULLY_PAID: 'Your last bill is paid in full.',
  GENERATED_FULLY_PAID: 'Your last bill is paid in full.',
  GENERATED_NO_SPENDS: 'You spent nothing last month, so you have no bill.',
  GENERATED_NO_DUES: 'You don’t have to pay anything on your last bill.',
};

type Navigation = Pick<AppNavigation, 'navigate'>;

export function LastBillSection({ navigation }: { navigation: Navigation }) {
  // `useCardTab.getState()` only fetches the action for the retry and doesn't subscribe to that
  // store. The placeholder has a label of its own, because the skeletons contain no text that a
  // screen reader could announce.
  const { data: bill, hasFailed } = lastBillWithOutstanding.useData();
  return (
    <TabSection title="Last bill">
      <QueryContent
        what="your last bill"
        hasFailed={hasFailed}
        onRetry={useCardTab.getState().getLastBillStatusCo}
        placeholder={
          <View role="status" aria-busy aria-label="Loading" style={styles.texts}>
            <Skeleton style={{ width: 110 }} />
            <Skeleton style={{ width: 150, height: 28 }} />
          </View>
        }
      >
        {bill && <Bill bill={bill} navigation={navigation} />}
      </QueryContent>
    </TabSection>
  );
}

/**
 * The default values in the destructuring apply only to undefined, not to null. They allow the
 * code below to read from the summary without further checks.
 */
function Bill({ bill, navigation }: { bill: BillLastStatus; navigation: Navigation }) {
  const { billedSummary: summary = {} } = bill;
  const { statementState = '' } = summary;
  const settledDues = useSettledDues(bill);
  // The rest of a settlement comes before the amount due on the bill: with a rest of 21,600 and a
  // bill of 50,000, `due` is 21,600. `??` skips only null and undefined, so a rest of 0 stays 0
  // and doesn't fall back to the bill.
  const due = settledDues?.rest ?? dueOf(summary) ?? 0;
  // Both the status and the amount must fit. "OVERDUE" with 0 due isn't payable, nor is
  // "FULLY_PAID" with an amount above 0. The three payable statuses have no entry in `paidTexts`,
  // so with nothing due they lead to the fallback sentence.
  const isToPay = ['GENERATED', 'PARTIALLY_PAID', 'OVERDUE'].includes(statementState) && due > 0;
  if (!isToPay)
    return (
      <VynText color={THEME.text_body_main} textAlign="left">
        {paidTexts[statementState] ?? 'We can’t show your last bill right now.'}
      </VynText>
    );
  // `due` is above 0 from here on. The caption, its color and the button all depend on
  // `settledDues`, so the customer pays what the row shows. With a settlement, the caption isn't
  // red even if the bill is overdue.
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <VynText
          size="xxs"
          color={statementState === 'OVERDUE' && !settledDues ? THEME.text_error : THEME.text_body_main}
          textAlign="left"
        >
          {settledDues ? 'Settlement amount left' : dueText(summary)}
        </VynText>
        <MoneyComp amount={due} size="xl" adjustsFontSizeToFit numberOfLines={1} />
      </View>
      <VynButton
        type={VynButtonTypes.ACTIVE}
        text="Pay Now"
        width="auto"
        height={40}
        onPress={() =>
          settledDues
            ? openSettlementPayment(navigation.navigate, settledDues)
            : navigation.navigate('ConfirmAmount')
        }
      />
    </View>
  );
}

/**
 * `texts` uses `flexGrow` instead of `flex: 1`, so its natural width counts when the row decides
 * whether to wrap. With `flex: 1` it would count as zero width, and the button would stay on the
 * same line.
 */
const styles = StyleSheet.create({
  // Moves the button to the next line if the amount is long.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  texts: { flexGrow: 1, alignItems: 'flex-start', gap: DIMENSIONS.SPACING.xs },
});
