import { StyleSheet, View } from 'react-native';
import { Button } from '../../../ui/buttons/Button';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { BudgetRecord } from '../budget/BudgetRecord';
import { BudgetUsedTile } from '../budget/BudgetUsedTile';

interface SpendsHeaderProps {
  /** Title such as "Total Spends in March". */
  title: string;
  /** Names of the selected family members. Empty if the total includes all members. */
  members: readonly string[];
  /** Total in rupees. Undefined until the month is loaded. */
  total?: number;
  isLoading: boolean;
  budget?: BudgetRecord;
  /** Opens the page where the customer creates a budget. Undefined if the customer already has a budget. */
  onSetBudget?: () => void;
}

export const SpendsHeader = ({
  title,
  members,
  total,
  isLoading,
  budget,
  onSetBudget,
}: SpendsHeaderProps) => (
  <View style={[styles.row, (total ?? 0) >= LAKH && styles.long]}>
    <View style={styles.texts}>
      <VynText size="xxs" fontStyle="medium" textAlign="left" color={THEME.text_body_main}>
        {title}
      </VynText>
      {total !== undefined && (
        <MoneyComp amount={total} size="xl" textColor={THEME.text_blue} numberOfLines={1} />
      )}
      {total === undefined && isLoading && <Skeleton style={styles.loading} />}
      {members.length > 0 && (
        <VynText size="xxs" textAlign="left" numberOfLines={1} color={THEME.text_body_main}>
          {`Card holder: ${members.join(', ')}`}
        </VynText>
      )}
    </View>
    {budget?.limits[0] && <BudgetUsedTile percent={budget.limits[0].customerStatus.percentageSpent} />}
    {onSetBudget && <Button text="Set Budget" width={120} height={35} shadow={false} onPress={onSetBudget} />}
  </View>
);

const LAKH = 1_00_000;
const styles = StyleSheet.create({
  row: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    minHeight: 84,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.sm,
  },
  // On a narrow phone, an amount from ₹ 1,00,000 moves to its own line.
  long: { flexWrap: 'wrap' },
  texts: { flexGrow: 1, flexShrink: 1, maxWidth: '100%', gap: DIMENSIONS.SPACING.xxs },
  loading: { width: 140, height: 24 },
});
