/*
 * Draws one spending category as a column: its icon and name, a progress bar, and a line of text.
 * The bar, the amounts and the text all come from the same `CategoryPointDetail`, and nothing is
 * kept between renders. The share is limited to 0 to 100 here, because `Bar` puts its `filled`
 * into a percentage width unchanged. A press on the `ThresholdTag` goes straight to the parent,
 * which decides what opens.
 */
import { StyleSheet, View } from 'react-native';
import { CategoryDrawing } from '../../../ui/categories/CategoryDrawing';
import { categoryLook } from '../../../ui/categories/categoryLook';
import { convertToMoneyFormat } from '../../../ui/money/convertToMoneyFormat';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import type { CategoryPointDetail } from '../../rewards/points/summaries';
import { Bar } from './Bar';
import { ThresholdTag } from './ThresholdTag';

interface CategoryProgressProps {
  data: CategoryPointDetail;
  onCapPress: () => void;
}

/**
 * Shows how much the customer has spent in a category, and how much they must spend to earn 5 times the reward points.
 */
export function CategoryProgress({ data, onCapPress }: CategoryProgressProps) {
  const { category, totalTxnAmount, minimumThresholdAmount, milestoneAchieved, maximumCappingPoints } = data;
  // A threshold of 0 or less gives 0, which avoids a division by zero. With 750 spent of 1000 the
  // share is 75. With 1500 spent it is 150, which is cut to 100 below, the exact value at which
  // `Bar` changes colour. "Unlocked!" depends on `milestoneAchieved` and not on this share.
  const share = minimumThresholdAmount > 0 ? (totalTxnAmount / minimumThresholdAmount) * 100 : 0;
  const spent = convertToMoneyFormat({ amount: totalTxnAmount, showDecimal: false });
  const needed = convertToMoneyFormat({ amount: minimumThresholdAmount });
  return (
    <View style={styles.column}>
      <View style={styles.line}>
        <CategoryDrawing {...categoryLook(category)} size={16} />
        <VynText fontStyle="medium" textAlign="left" numberOfLines={1} style={styles.name}>
          {category}
        </VynText>
      </View>
      <Bar total={SCREEN_WIDTH * 0.45} filled={Math.min(Math.max(share, 0), 100)} />
      <View style={[styles.line, styles.wrapping]}>
        <VynText size="xxxs" textAlign="left" color={THEME.text_body_main}>
          {milestoneAchieved ? 'Unlocked!' : `${spent} / ${needed} to unlock`}
        </VynText>
        {totalTxnAmount > 0 && maximumCappingPoints > 0 && <ThresholdTag onPress={onCapPress} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, gap: DIMENSIONS.SPACING.xs },
  line: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  wrapping: { flexWrap: 'wrap' },
  name: { flexShrink: 1 },
});
