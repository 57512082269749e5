/*
 * Draws a tappable row with a text and an arrow on a gradient that runs from left to right. It has
 * no state and doesn't know where it leads: the caller decides that in `pressAction`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icons/Icon';
import { palette } from '../../../../ui/theme/palette';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

interface EntryContainersProps {
  text: string;
  pressAction: () => void;
}

/** Link to a page or a bottom sheet that explains 5X reward points. */
export const EntryContainers = ({ text, pressAction }: EntryContainersProps) => (
  <Touchable onPress={pressAction}>
    <LinearGradient
      colors={[palette.blueTint, palette.amberTint]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.row}
    >
      <VynText
        size="xxs"
        fontStyle="semiBold"
        textAlign="left"
        color={THEME.fiveXBrandEntryFont}
        style={styles.text}
      >
        {text}
      </VynText>
      <Icon name="chevron-right" size={18} color={THEME.fiveXBrandEntryFont} />
    </LinearGradient>
  </Touchable>
);

/**
 * `minHeight` instead of a fixed height lets the row grow if the text wraps. The text takes all
 * the space that is left, which pushes the arrow to the right edge.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
  text: { flex: 1 },
});
