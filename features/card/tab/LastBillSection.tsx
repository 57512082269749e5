import { StyleSheet, View } from 'react-native';
import { formatDateToDayOfMonthAndMonthName } from '../../../core/helpers/dates';
import type { AppNavigator } from '../../../core/navigation/AppNavigator';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { TabSection } from './TabSection';
import type { LastBill } from './useCardTab';

/** What the customer reads where nothing is to be paid. */
const paidTexts: Record<string, string> = {
  NOT_GENERATED: 'Your first bill is on its way.',
  FULLY_PAID: 'Your last bill is paid in full.',
  GENERATED_FULLY_PAID: 'Your last bill is paid in full.',
  GENERATED_NO_SPENDS: 'You spent nothing last month, so there is no bill.',
  GENERATED_NO_DUES: 'There is nothing to pay on your last bill.',
};

interface LastBillSectionProps {
  bill: LastBill | null;
  isLoading: boolean;
  navigation: Pick<AppNavigator, 'navigate'>;
}

export function LastBillSection({ bill, isLoading, navigation }: LastBillSectionProps) {
  const summary = bill?.billedSummary;
  const state = summary?.statementState ?? '';
  const due = summary?.remainingDue ?? summary?.tad;
  const isToPay = (state === 'GENERATED' || state === 'OVERDUE') && typeof due === 'number' && due > 0;

  return (
    <TabSection title="Last bill">
      {isLoading && (
        <View aria-busy aria-label="Loading" style={styles.texts}>
          <Skeleton style={{ width: 110 }} />
          <Skeleton style={{ width: 150, height: 28 }} />
        </View>
      )}
      {!isLoading && isToPay && (
        <View style={styles.row}>
          <View style={styles.texts}>
            <VynText
              size="xxs"
              color={state === 'OVERDUE' ? THEME.text_error : THEME.text_body_main}
              textAlign="left"
            >
              {dueText(state, summary?.dueDate)}
            </VynText>
            <MoneyComp amount={due} size="xl" adjustsFontSizeToFit numberOfLines={1} />
          </View>
          <VynButton
            type={VynButtonTypes.ACTIVE}
            text="Pay now"
            width="auto"
            height={40}
            onPress={() => navigation.navigate('ConfirmAmount')}
          />
        </View>
      )}
      {!isLoading && !isToPay && (
        <VynText color={THEME.text_body_main} textAlign="left">
          {paidTexts[state] ?? 'Your bill is not available right now.'}
        </VynText>
      )}
    </TabSection>
  );
}

type Day = NonNullable<LastBill['billedSummary']>['dueDate'];

function dueText(state: string, day: Day): string {
  const date =
    day && formatDateToDayOfMonthAndMonthName(new Date(day.year, day.monthValue - 1, day.dayOfMonth));
  if (state === 'OVERDUE') return date ? `Overdue since ${date}` : 'Overdue';
  return date ? `To pay by ${date}` : 'To pay';
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.r },
  texts: { flex: 1, alignItems: 'flex-start', gap: DIMENSIONS.SPACING.xs },
});
