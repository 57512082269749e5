import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../core/helpers/dates';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import {
  getLattestSttleSummry,
  useSettlementSummryStore,
} from '../../../shared/repayment/getLattestSttleSummry';
import { RepaymentOfferState } from '../../../shared/repayment/RepaymentOfferState';
import { RepaymentPage } from '../../../shared/repayment/RepaymentPage';
import { VynButton } from '../../../ui/buttons/VynButton';
import { getMoney } from '../../../ui/money/getMoney';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { ListError } from '../../../ui/placeholders/ListError';
import { CARD, DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ProgressCircle } from './ProgressCircle';
import {
  getCircleColor,
  type Instalment,
  instalmentsOf,
  modifyScheduleDate,
  settlementDues,
} from './settlementSchedule';

/** A plan that runs, month by month. */
export default function RepaymentSettle() {
  const navigation = useNavigation();
  const summary = useSettlementSummryStore((state) => state.settlementSummryStoreData);
  const [state, setState] = useState<'loading' | 'read' | 'failed'>('loading');
  const load = async () => {
    const { isError } = await getLattestSttleSummry();
    setState(isError ? 'failed' : 'read');
  };
  useFocusEffect(() => void load());

  const instalments = instalmentsOf(summary);
  const isEmpty = instalments.length === 0;
  const { next, rest } = settlementDues(instalments);
  const pay = () => {
    // The company knows which plan runs; an offer that was looked at before is none.
    RepaymentOfferState.type = null;
    navigation.navigate('OverdueConfirmAmount', {
      flowType: 'SETTLEMENT',
      expectedRemainingAmount: next,
      payableRemainingAmount: rest,
    });
  };
  return (
    <RepaymentPage
      title="Your settlement"
      isLoading={isEmpty && state === 'loading'}
      isError={isEmpty && state === 'failed'}
      errorConfig={{ onRetryPress: load }}
      foot={next > 0 && <VynButton text={`Pay ${getMoney(next)}`} onPress={pay} />}
    >
      {isEmpty && <ListError header="No plan runs at the moment." description="" />}
      {modifyScheduleDate(instalments).map(([year, months]) => (
        <View key={year} style={styles.card}>
          <VynText fontStyle="bold" textAlign="left" accessibilityRole="header">
            {year}
          </VynText>
          <View style={styles.months}>
            {months.map((month) => (
              <Month key={month.dueDate} {...month} />
            ))}
          </View>
        </View>
      ))}
      {!isEmpty && (
        <View style={styles.card}>
          <View style={styles.row}>
            <VynText size="xxs" color={THEME.text_gray} textAlign="left" style={styles.column}>
              Due
            </VynText>
            <VynText size="xxs" color={THEME.text_gray} textAlign="right" style={styles.column}>
              To pay
            </VynText>
            <VynText size="xxs" color={THEME.text_gray} textAlign="right" style={styles.column}>
              Paid
            </VynText>
          </View>
          {instalments.map(({ dueDate, scheduleAmount, paidAmount }) => (
            <View key={dueDate} style={styles.row}>
              <VynText size="xs" textAlign="left" style={styles.column}>
                {getFormattedDate({ date: dueDate })}
              </VynText>
              <View style={[styles.column, styles.amount]}>
                <MoneyComp amount={scheduleAmount} size="xs" />
              </View>
              <View style={[styles.column, styles.amount]}>
                <MoneyComp amount={paidAmount} size="xs" />
              </View>
            </View>
          ))}
        </View>
      )}
    </RepaymentPage>
  );
}

function Month(instalment: Instalment) {
  const { color, text } = getCircleColor(instalment);
  return (
    <View style={styles.month}>
      <VynText size="xxs" color="inactive">
        {instalment.month}
      </VynText>
      <ProgressCircle size={14} percentage={instalment.percentageMonthlyPaid / 100} color={color} />
      {text && (
        <VynText size="xxs" fontStyle="bold" color={color}>
          {text}
        </VynText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...CARD, gap: DIMENSIONS.SPACING.r, padding: DIMENSIONS.SPACING.r },
  months: { flexDirection: 'row', flexWrap: 'wrap', gap: DIMENSIONS.SPACING.r },
  month: { width: 44, alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  row: { flexDirection: 'row', alignItems: 'center' },
  column: { flex: 1 },
  amount: { alignItems: 'flex-end' },
});
