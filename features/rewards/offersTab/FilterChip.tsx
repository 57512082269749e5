/*
 * Draws a pill-shaped button for one filter, in two modes. Without `isApplied`, it is announced as
 * a checkbox whose state follows `isSelected`. With `isApplied`, it is a plain button that removes
 * the filter, and a cross follows the title. The chip keeps no state of its own, so its look
 * changes only when the parent passes new props.
 */
import { StyleSheet } from 'react-native';
import { hitSlopFor, Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface FilterChipProps {
  title: string;
  isSelected: boolean;
  onPress: () => void;
  /** True if the filter is active and shown above the list of offers. A press then removes the filter. */
  isApplied?: boolean;
}

export const FilterChip = ({ title, isSelected, onPress, isApplied }: FilterChipProps) => (
  <Touchable
    label={isApplied ? `Remove the filter ${title}` : title}
    role={isApplied ? 'button' : 'checkbox'}
    state={isApplied ? undefined : { checked: isSelected }}
    onPress={onPress}
    hitSlop={hitSlopFor(36)}
    style={[styles.chip, isSelected && styles.selected]}
  >
    <VynText size="xxs" fontStyle="semiBold">
      {title}
    </VynText>
    {isApplied && <Icon name="close" size={14} />}
  </Touchable>
);

/**
 * The radius is half the height, so that the ends are round. `hitSlopFor` gets the same height of
 * 36, so both places must change together.
 */
const styles = StyleSheet.create({
  chip: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    borderRadius: 18,
    borderWidth: 1,
    borderColor: THEME.divider_grey,
    backgroundColor: THEME.bg_white,
  },
  selected: { borderColor: THEME.bg_button, backgroundColor: '#e6f5ff' },
});
