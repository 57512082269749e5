/*
 * Draws a set of slots as buttons of which one can be chosen, and exposes them to screen readers
 * as a radio group. It keeps no state: a tap reports the slot's value through `onChoose`, and the
 * button is highlighted once the parent passes that value back as `chosen`.
 */
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';

interface SlotButtonsProps<Value> {
  label: string;
  /**
   * Values must be unique within the list, because they also serve as React keys.
   */
  slots: readonly { label: string; value: Value }[];
  chosen: Value | null;
  onChoose: (value: Value) => void;
  /**
   * Decides how many buttons fit in a row. Three at "32%" take up 96%, while at "48.5%" two take
   * up 97% and a third wraps.
   */
  width: DimensionValue;
}

export const SlotButtons = <Value extends string | number>(props: SlotButtonsProps<Value>) => (
  <View accessibilityRole="radiogroup" accessibilityLabel={props.label} style={styles.row}>
    {props.slots.map(({ label, value }) => {
      const isChosen = value === props.chosen;
      return (
        <Touchable
          key={value}
          role="radio"
          state={{ checked: isChosen }}
          onPress={() => props.onChoose(value)}
          style={[styles.button, { width: props.width }, isChosen && styles.chosen]}
        >
          <VynText
            numberOfLines={1}
            adjustsFontSizeToFit
            color={isChosen ? THEME.text_white : THEME.text_body_main}
          >
            {label}
          </VynText>
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: DIMENSIONS.SPACING.s,
  },
  button: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: '#f2f2f2',
  },
  chosen: { backgroundColor: THEME.bg_button },
});
