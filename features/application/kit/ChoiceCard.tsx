/*
 * Draws a card with one button for each option and leaves the choice to its parent. The card has
 * no state of its own: a press reports the index through `onChoose`, and the highlight moves only
 * when the parent passes a new `chosen`.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { ErrorLine, FormCard, fieldGround } from '../../../ui/forms/FormCard';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface ChoiceCardProps {
  label: string;
  note?: string;
  /**
   * The texts are also the React keys, so they must differ from each other.
   */
  options: readonly string[];
  /**
   * Index in `options`. With undefined or -1, no option is checked.
   */
  chosen: number | undefined;
  /**
   * Not called for the option that is already chosen, so a choice can be changed here but not
   * cleared.
   */
  onChoose: (index: number) => void;
  isError?: boolean;
  /**
   * Only shown if `isError` is true. Without a message, the error line is empty.
   */
  errMsg?: string | null;
}

/** Radio buttons for two or three short options, side by side. */
export const ChoiceCard = ({ label, note, options, chosen, onChoose, isError, errMsg }: ChoiceCardProps) => (
  <FormCard style={styles.card}>
    <VynText fontStyle="medium" textAlign="left">
      {label}
    </VynText>
    {note && (
      <VynText size="xxs" textAlign="left" color={THEME.text_body_main} style={styles.note}>
        {note}
      </VynText>
    )}
    <View accessibilityRole="radiogroup" accessibilityLabel={label} style={styles.row}>
      {options.map((option, index) => (
        <Touchable
          key={option}
          role="radio"
          label={option}
          state={{ checked: index === chosen }}
          onPress={index === chosen ? undefined : () => onChoose(index)}
          style={[styles.option, index === chosen && styles.chosen]}
        >
          <VynText fontStyle="medium" color={index === chosen ? 'white' : THEME.text_body_main}>
            {option}
          </VynText>
        </Touchable>
      ))}
    </View>
    {isError && <ErrorLine text={errMsg ?? ''} />}
  </FormCard>
);

const styles = StyleSheet.create({
  card: { gap: DIMENSIONS.SPACING.s, marginVertical: '2%' },
  note: { lineHeight: 18 },
  row: { flexDirection: 'row', gap: DIMENSIONS.SPACING.s },
  option: {
    ...fieldGround,
    // Each option is as wide as its text, plus a share of the remaining space.
    flexGrow: 1,
    paddingHorizontal: DIMENSIONS.SPACING.xs,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
  },
  chosen: { backgroundColor: THEME.waitlist_blue, borderColor: THEME.waitlist_blue },
});
