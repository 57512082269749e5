/*
 * Shows how the amount to pay comes about: one line for each row, then a dashed line and the
 * total.
 */
import { StyleSheet, View } from 'react-native';
import { DashedLine } from '../../../ui/DashedLine';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText, type VynTextProps } from '../../../ui/VynText';
import { StoreCard } from '../StoreCard';
import type { PaymentRow } from './choice';

interface PaymentDetailsProps {
  /**
   * Titles serve as React keys, so they must be unique within the list.
   */
  rows: readonly PaymentRow[];
  /**
   * Shown as given. The rows aren't added up here, so the caller must keep both in step.
   */
  total: number;
}

/**
 * `text` follows the defaults and can override them, as the bigger, bold total does. The title's
 * own `style` comes after it and stays.
 */
const Line = ({ title, value, ...text }: { title: string; value: string } & VynTextProps) => (
  <View style={styles.row}>
    <VynText size="xs" color={THEME.text_body_main} textAlign="left" {...text} style={styles.title}>
      {title}
    </VynText>
    <VynText size="xs" fontStyle="semiBold" {...text}>
      {value}
    </VynText>
  </View>
);

/**
 * Deductions are passed as positive values: 600 with `isDeducted` gets its minus sign and the
 * success colour here.
 */
export const PaymentDetails = ({ rows, total }: PaymentDetailsProps) => (
  <StoreCard>
    {rows.map(({ title, value, isDeducted }) => (
      <Line
        key={title}
        title={title}
        value={isDeducted ? `- ${getMoney(value)}` : getMoney(value)}
        {...(isDeducted && { color: 'success' })}
      />
    ))}
    <DashedLine />
    <Line title="You pay" value={getMoney(total)} size="m" fontStyle="bold" color="black" />
  </StoreCard>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  title: { flex: 1 },
});
