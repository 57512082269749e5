import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';
import { limitText } from './depositFigures';

interface MultiplierNudgeProps {
  /** Credit limit for each rupee of the deposit, for example 1.1. */
  multiplier?: number;
  /** Highest possible multiplier, which customers get for the largest deposits. */
  maxMultiplier?: number;
}

/**
 * Shows the credit limit as a percentage of the deposit, and says if a larger deposit would get a higher percentage.
 */
export const MultiplierNudge = memo(function MultiplierNudge({
  multiplier,
  maxMultiplier,
}: MultiplierNudgeProps) {
  const isBest = multiplier !== undefined && multiplier === maxMultiplier;
  const canGrow = multiplier !== undefined && maxMultiplier !== undefined && !isBest;
  const percent = (
    <VynText size="xxs" fontStyle="bold">
      {limitText(multiplier ?? 1.1)}
    </VynText>
  );
  return (
    <View style={styles.row}>
      <Icon
        name={isBest ? 'star' : 'info'}
        size={18}
        color={isBest ? THEME.state_success : THEME.waitlist_blue}
      />
      <VynText size="xxs" color={THEME.text_body_main} textAlign="left" style={styles.text}>
        {isBest ? 'Congrats! You are eligible for ' : 'Credit limit is '}
        {percent}
        {isBest ? ' Credit Limit!' : ' of the FD Amount.'}
        {canGrow && '\nSelect Higher FD amount to get higher Credit Limit'}
      </VynText>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', gap: DIMENSIONS.SPACING.s },
  text: { flexShrink: 1, lineHeight: 18 },
});
