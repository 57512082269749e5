import { StyleSheet, View } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { VynText } from '../VynText';
import { RadioMark } from './RadioMark';

interface RadioRowsProps {
  /** What is chosen, for a screen reader. */
  label: string;
  options: readonly string[];
  /** By the place of their option: what stands under it. */
  details?: readonly string[];
  /** By its place in the list. */
  chosen: number | undefined;
  onChoose: (index: number) => void;
}

/** One choice of a few, each in a row of its own. */
export const RadioRows = ({ label, options, details, chosen, onChoose }: RadioRowsProps) => (
  <View accessibilityRole="radiogroup" accessibilityLabel={label} style={styles.group}>
    {options.map((option, index) => (
      <Touchable
        // Two options may read the same; the list never changes its order.
        key={`${index} ${option}`}
        role="radio"
        state={{ checked: index === chosen }}
        onPress={() => onChoose(index)}
        style={[styles.row, index === chosen && styles.chosenRow]}
      >
        <View style={styles.text}>
          <VynText textAlign="left" fontStyle={details && 'bold'}>
            {option}
          </VynText>
          {details && (
            <VynText textAlign="left" color={THEME.text_body_main} style={styles.detail}>
              {details[index]}
            </VynText>
          )}
        </View>
        <RadioMark isChosen={index === chosen} />
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  group: { width: '100%', gap: DIMENSIONS.SPACING.sm },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    minHeight: 52,
    paddingHorizontal: DIMENSIONS.SPACING.r,
    paddingVertical: DIMENSIONS.SPACING.s,
    borderWidth: 1.5,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
    backgroundColor: THEME.bg_white,
  },
  chosenRow: { borderColor: THEME.waitlist_blue, backgroundColor: THEME.bg_selected },
  // A browser would let one long word out of the row.
  text: { flex: 1, minWidth: 0 },
  detail: { marginTop: DIMENSIONS.SPACING.xs, lineHeight: 20 },
});
