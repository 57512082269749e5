/*
 * Heading block of the budget pages: an optional icon, the title and subtitle, and below a dashed
 * line the question that the page asks.
 */
import { StyleSheet, View } from 'react-native';
import { DashedLine } from '../../../ui/DashedLine';
import { DIMENSIONS, SCREEN_HEIGHT, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';

interface BudgetHeaderComponentProps {
  title: string;
  subTitle: string;
  /** Question or instruction for the customer. */
  objective: string;
  /**
   * Without an icon, the block also loses its minimum height and is only as tall as its texts.
   * `BudgetMonthlySpends` uses it that way.
   */
  displayIcon?: string;
}

export const BudgetHeaderComponent = ({
  title,
  subTitle,
  objective,
  displayIcon,
}: BudgetHeaderComponentProps) => (
  <View style={[styles.block, displayIcon ? styles.withIcon : null]}>
    {displayIcon && <VynStoreImage uri={displayIcon} width={80} containerStyle={styles.icon} />}
    <VynText size="l" fontStyle="bold" accessibilityRole="header">
      {title}
    </VynText>
    <VynText fontStyle="medium" color={THEME.text_body_main}>
      {subTitle}
    </VynText>
    <DashedLine style={styles.line} />
    <View style={styles.objective}>
      <View style={styles.bar} />
      <VynText size="s" fontStyle="semiBold" textAlign="left" style={styles.text}>
        {objective}
      </VynText>
    </View>
  </View>
);

/**
 * With an icon, the block takes at least 30% of the screen height, such as 240 of 800, and
 * `flex-end` keeps the content at its bottom. `bar` stretches with the question beside it: two
 * unscaled lines of 22 make it 44 high, and a single line gives the minimum of 24.
 */
const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: DIMENSIONS.SPACING.s,
  },
  withIcon: { minHeight: SCREEN_HEIGHT * 0.3 },
  icon: { width: 80, height: 80 },
  line: { alignSelf: 'stretch', marginVertical: DIMENSIONS.SPACING.s },
  objective: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
  },
  bar: { width: 3, alignSelf: 'stretch', minHeight: 24, borderRadius: 2, backgroundColor: '#0093f7' },
  text: { flex: 1, lineHeight: 22 },
});
