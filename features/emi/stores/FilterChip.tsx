/*
 * Draws a rounded chip that screen readers announce as a checkbox. It keeps no state: the parent
 * passes `isSelected` and has to change it in `onPress`.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface FilterChipProps {
  title: string;
  isSelected: boolean;
  onPress: () => void;
}

/** A category of offers. */
export const FilterChip = ({ title, isSelected, onPress }: FilterChipProps) => (
  <Touchable
    role="checkbox"
    state={{ checked: isSelected }}
    onPress={onPress}
    style={[styles.chip, isSelected && styles.selected]}
  >
    <VynText size="xxs" fontStyle="medium">
      {title}
    </VynText>
  </Touchable>
);

/**
 * The radius of 22 is half of the minimum height of 44, which gives a chip of that height round
 * ends. `selected` changes just colours, so selecting a chip doesn't move its neighbours.
 */
const styles = StyleSheet.create({
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderWidth: 1,
    borderColor: '#ededed',
    borderRadius: 22,
    backgroundColor: THEME.bg_white,
  },
  selected: { borderColor: THEME.bg_button, backgroundColor: '#e6f5ff' },
});
