/*
 * Draws a phone number with its label and an arrow as a single row to press.
 */
import { StyleSheet } from 'react-native';
import { MIN_TOUCH_SIZE, Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { VynText } from '../VynText';

interface PhoneNumberProps {
  number: string;
  /** Owner or type of the phone number, such as "Home". */
  label: string;
  onPress: () => void;
}

/**
 * The row has one combined label with the number first, so that the number and its type are
 * announced together.
 */
export const PhoneNumber = ({ number, label, onPress }: PhoneNumberProps) => (
  <Touchable label={`${number}, ${label}`} onPress={onPress} style={styles.row}>
    <VynText textAlign="left" style={styles.number}>
      {number}
    </VynText>
    <VynText size="xxs" color="inactive">
      {label}
    </VynText>
    <Icon name="arrow-circle-right" size={16} color={THEME.text_gray} />
  </Touchable>
);

/**
 * The number takes all free width, which pushes the label and the arrow to the right edge. The
 * minimum height keeps the row large enough to touch.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    width: '100%',
    minHeight: MIN_TOUCH_SIZE,
  },
  number: { flex: 1 },
});
