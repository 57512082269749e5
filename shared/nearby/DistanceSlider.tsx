/*
 * Shows the selected distance beside a heading, with a slider below it. The parent owns the value:
 * the slider reports a choice through `onChange`, and the text changes when the parent passes the
 * new `distance` back.
 */
import { StyleSheet, View } from 'react-native';
import { EmiTenureSlider } from '../../ui/forms/EmiTenureSlider';
import { DIMENSIONS, SCREEN_WIDTH } from '../../ui/theme/THEME';
import { VynText } from '../../ui/VynText';

/**
 * The indexes 0 to 19 become the distances 1 to 20.
 */
const kilometres = Array.from({ length: 20 }, (_, index) => index + 1);

interface DistanceSliderProps {
  /** Selected distance in whole kilometres, from 1 to 20. */
  distance: number;
  onChange: (distance: number) => void;
}

/**
 * `onChange` is attached to the slider's finish event, so the parent gets the chosen value there
 * and not through a separate event for intermediate positions.
 */
export const DistanceSlider = ({ distance, onChange }: DistanceSliderProps) => (
  <View style={styles.column}>
    <View style={styles.row}>
      <VynText fontStyle="semiBold" accessibilityRole="header">
        By Distance
      </VynText>
      <VynText fontStyle="bold" color="primary">
        {distance} KM
      </VynText>
    </View>
    <EmiTenureSlider
      options={kilometres}
      selectedValue={distance}
      nameOf={(value) => `${value} KM`}
      width={SCREEN_WIDTH * 0.8}
      height={44}
      showNumbers={false}
      onValueSelectedFinish={onChange}
    />
  </View>
);

const styles = StyleSheet.create({
  column: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.sm },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
});
