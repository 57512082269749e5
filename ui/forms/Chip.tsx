import { StyleSheet } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { VynText } from '../VynText';

interface ChipProps {
  title: string;
  isSelected?: boolean;
  /**
   * Accessibility role: "checkbox" if the customer can select several chips, "radio" if they can select only one,
   * "button" if a tap opens something.
   */
  role?: 'checkbox' | 'radio' | 'button';
  onPress: () => void;
}

export const Chip = ({ title, isSelected = false, role = 'checkbox', onPress }: ChipProps) => (
  <Touchable
    role={role}
    state={role === 'button' ? undefined : { checked: isSelected }}
    onPress={onPress}
    style={[styles.chip, isSelected && styles.selected]}
  >
    <VynText size="xxs" fontStyle="medium">
      {title}
    </VynText>
  </Touchable>
);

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
