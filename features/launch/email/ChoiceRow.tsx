/*
 * Draws a pressable row with a mark, a text and an arrow; the caller supplies the content and the
 * action.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface ChoiceRowProps {
  /**
   * Any node fits, but its column is only 28 wide.
   */
  mark: ReactNode;
  text: string;
  onPress: () => void;
}

/** One more way to prove the address. */
export function ChoiceRow({ mark, text, onPress }: ChoiceRowProps) {
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <View style={styles.mark}>{mark}</View>
      <VynText size="s" fontStyle="semiBold" textAlign="left" style={styles.text}>
        {text}
      </VynText>
      <Icon name="chevron-right" size={20} color={THEME.text_gray} />
    </Touchable>
  );
}

/**
 * The fixed width of `mark` lines up the texts of several rows. `flex: 1` gives the text the
 * remaining width, which pushes the arrow to the right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    minHeight: 60,
    paddingHorizontal: DIMENSIONS.SPACING.r,
  },
  mark: { width: 28, alignItems: 'center' },
  text: { flex: 1 },
});
