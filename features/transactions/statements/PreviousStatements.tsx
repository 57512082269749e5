import { StyleSheet, View } from 'react-native';
import { formatDate } from '../../../core/helpers/dates';
import { dateOf, writtenDay } from '../../../core/helpers/dayRecords';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { analytics } from '../../../platform/analytics';
import type { Statement } from '../../../shared/cardBill/billSummary';
import type { ProductDetails } from '../../../shared/repayment/oldCard/MigrationCache';
import { Touchable } from '../../../ui/buttons/Touchable';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface PreviousStatementsProps {
  statements?: readonly Statement[];
  navigation: Pick<AppNavigation, 'navigate'>;
  /** Old card that the statements belong to. Undefined for statements of the current card. */
  productDetails?: ProductDetails;
}

/** Returns the month in which a statement's billing period ends, such as "Mar 2024". */
export function monthOf({ endDate }: Statement): string {
  const end = dateOf(endDate);
  return end ? formatDate(end, 'MMM YYYY') : 'Statement';
}

/** Returns the billing period of a statement, such as "16 Feb, 2024 - 15 Mar, 2024". */
export function periodOf({ startDate, endDate }: Statement): string | undefined {
  const [start, end] = [writtenDay(startDate), writtenDay(endDate)];
  return start && end && `${start} - ${end}`;
}

export function PreviousStatements({ statements, navigation, productDetails }: PreviousStatementsProps) {
  if (!statements) return null;
  const open = (statement: Statement) => {
    analytics.event('Action_PrevStmt');
    navigation.navigate('PreviousStatement', { statement, productDetails });
  };
  return (
    <View style={styles.list}>
      {statements.map((statement, index) => (
        // The index makes the key unique, because all statements without a date have the title "Statement".
        <Touchable key={`${index} ${monthOf(statement)}`} onPress={() => open(statement)} style={styles.card}>
          <View style={styles.texts}>
            <VynText fontStyle="bold" textAlign="left">
              {monthOf(statement)}
            </VynText>
            {periodOf(statement) && (
              <VynText size="xxs" color={THEME.text_gray} textAlign="left">
                {periodOf(statement)}
              </VynText>
            )}
          </View>
          {statement.tad !== undefined && <MoneyComp amount={statement.tad} size="xs" />}
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: DIMENSIONS.SPACING.sm },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.r,
    ...PANEL_STYLE,
  },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
});
