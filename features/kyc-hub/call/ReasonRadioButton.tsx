/*
 * Draws one selectable row without any state of its own. A press hands `itemIndex` back through
 * `onClick`, and the row changes only when the parent passes a new `isSelected`.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { RadioMark } from '../../../ui/forms/RadioMark';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface ReasonRadioButtonProps {
  text: string;
  isSelected: boolean;
  /**
   * Position in the parent's list. It is passed back unchanged, so one handler can serve every
   * row.
   */
  itemIndex: number;
  onClick: (itemIndex: number) => void;
}

/** Checkbox for a reason. Several reasons can be selected, although the marks look like radio buttons. */
export const ReasonRadioButton = ({ text, isSelected, itemIndex, onClick }: ReasonRadioButtonProps) => (
  <Touchable
    role="checkbox"
    state={{ checked: isSelected }}
    onPress={() => onClick(itemIndex)}
    style={[styles.row, isSelected && styles.chosenRow]}
  >
    <RadioMark isChosen={isSelected} />
    <VynText textAlign="left" style={styles.text}>
      {text}
    </VynText>
  </Touchable>
);

/**
 * The transparent border reserves its 1.5 units from the start. `chosenRow` only changes colours,
 * so selecting a row doesn't shift the text.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    minHeight: 52,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.s,
    borderWidth: 1.5,
    borderColor: 'transparent',
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
  },
  chosenRow: { borderColor: THEME.waitlist_blue, backgroundColor: THEME.bg_selected },
  text: { flex: 1 },
});
