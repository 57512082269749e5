/*
 * Renders a title above a wrapping row of chips and highlights the chip whose value equals
 * `chosen`. It keeps no state: a press only calls `onChoose`, and the chips change their look once
 * the parent renders again with a new `chosen`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface OptionChipsProps<Value> {
  title: string;
  /**
   * Titles also serve as React keys, so they must differ within one list. A null `value` would be
   * ambiguous, because `onChoose` uses null for a deselection.
   */
  options: readonly { title: string; value: Value; icon?: ReactNode }[];
  /**
   * Value of the selected option. It must be the same object as in `options`, because values are compared with `===`.
   */
  chosen: Value | null | undefined;
  /** Called with null if the customer presses the selected option again. */
  onChoose: (value: Value | null) => void;
}

export const OptionChips = <Value,>({ title, options, chosen, onChoose }: OptionChipsProps<Value>) => (
  <View style={styles.group}>
    <VynText size="s" fontStyle="semiBold" textAlign="left">
      {title}
    </VynText>
    <View style={styles.chips}>
      {options.map(({ title: text, value, icon }) => {
        // Sets both the look of the chip and what a press reports. If `chosen` is 2, pressing the
        // chip with value 2 sends null, and pressing the chip with value 0 sends 0.
        const isChosen = value === chosen;
        return (
          <Touchable
            key={text}
            role="checkbox"
            state={{ checked: isChosen }}
            onPress={() => onChoose(isChosen ? null : value)}
            style={[styles.chip, isChosen && styles.chosen]}
          >
            {icon}
            <VynText
              fontStyle={isChosen ? 'bold' : 'semiBold'}
              color={isChosen ? 'primary' : THEME.text_gray}
            >
              {text}
            </VynText>
          </Touchable>
        );
      })}
    </View>
  </View>
);

const styles = StyleSheet.create({
  group: { gap: DIMENSIONS.SPACING.sm },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: DIMENSIONS.SPACING.s },
  chip: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    borderWidth: 1,
    borderColor: THEME.divider_grey,
    borderRadius: 18,
    backgroundColor: THEME.featured_card_bg,
  },
  chosen: { borderColor: THEME.waitlist_blue, backgroundColor: '#eef5fc' },
});
