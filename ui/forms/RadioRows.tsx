import { StyleSheet, View } from 'react-native';
import { Touchable } from '../buttons/Touchable';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { VynText } from '../VynText';
import { RadioMark } from './RadioMark';

interface RadioRowsProps {
  /** Accessibility label of the group. */
  label: string;
  options: readonly string[];
  /** Text below each option, in the order of `options`. */
  details?: readonly string[];
  chosen: number | undefined;
  onChoose: (index: number) => void;
}

export const RadioRows = ({ label, options, details, chosen, onChoose }: RadioRowsProps) => (
  <View accessibilityRole="radiogroup" accessibilityLabel={label} style={styles.group}>
    {options.map((option, index) => (
      <Touchable
        // The index makes the key unique, because two options can have the same text. The order of the options never
        // changes.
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
  // In browsers, `minWidth: 0` keeps long words inside the row.
  text: { flex: 1, minWidth: 0 },
  detail: { marginTop: DIMENSIONS.SPACING.xs, lineHeight: 20 },
});
