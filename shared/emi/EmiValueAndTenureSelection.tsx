/*
 * Shows the selected tenure as text and, if there is a choice, a control to change it. The
 * component keeps no state: the selection comes in as an index, and the controls report a new
 * index through `changeTenure`. The heading, the buttons and the slider all work from the same
 * selected value, so they agree with each other after each render.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonsSelector } from '../../ui/forms/ButtonsSelector';
import { EmiTenureSlider } from '../../ui/forms/EmiTenureSlider';
import { DIMENSIONS, SCREEN_WIDTH, THEME } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';
import { tenureInWords, tenureText } from './tenures';

interface EmiValueAndTenureSelectionProps {
  tenureArray: readonly number[];
  tenureUnit: string;
  /** Index of the selected tenure. The caller must update this prop when `changeTenure` is called. */
  selectedInstalmentIndex: number;
  /**
   * Receives the position in `tenureArray`, not the tenure itself. For the tenures 3, 6 and 9,
   * choosing 6 calls this with 1.
   */
  changeTenure: (index: number) => void;
}

/** Lets the customer select a tenure. A single tenure is shown as text, two as buttons, and more as a slider. */
export function EmiValueAndTenureSelection({
  tenureArray,
  tenureUnit,
  selectedInstalmentIndex,
  changeTenure,
}: EmiValueAndTenureSelectionProps) {
  // An index outside the array falls back to the first tenure: with the tenures 3, 6 and 9, index
  // 5 selects 3. The value is only undefined if there are no tenures, and then nothing is
  // rendered.
  const selectedValue = tenureArray[selectedInstalmentIndex] ?? tenureArray[0];
  if (selectedValue === undefined) return null;
  // The count decides the heading, the control and the slider's width. Three tenures get 40% of
  // the screen width, four or more get 65%.
  const count = tenureArray.length;
  // Props that the buttons and the slider have in common.
  const choice = {
    options: tenureArray,
    selectedValue,
    nameOf: (tenure: number) => tenureInWords(tenure, tenureUnit),
  };

  return (
    <View style={styles.column}>
      <View style={styles.heading}>
        <VynText fontStyle="medium">{count > 1 ? 'Select Tenure' : 'Available Tenure'}</VynText>
        <VynText fontStyle="bold" color={THEME.bg_button}>
          {tenureText(selectedValue, tenureUnit)}
        </VynText>
      </View>
      {count === 2 && <ButtonsSelector {...choice} onSelectValue={(_, index) => changeTenure(index)} />}
      {count > 2 && (
        <View style={styles.slider}>
          <EmiTenureSlider
            {...choice}
            width={SCREEN_WIDTH * (count === 3 ? 0.4 : 0.65)}
            vibrateOnFocus
            onValueSelectedFinish={(_, index) => changeTenure(index)}
          />
          <VynText size="xxs" color={THEME.text_gray}>
            Move the slider to choose tenure
          </VynText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: DIMENSIONS.SPACING.r },
  heading: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  slider: { alignItems: 'center', gap: DIMENSIONS.SPACING.s },
});
