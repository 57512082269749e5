import { StyleSheet, View } from 'react-native';
import { THEME } from '../theme/THEME';
import { VynText } from '../VynText';

interface StepDashesProps {
  min: number;
  max: number;
  step: number;
  value: number;
  isInverted: boolean;
}

/** Draws a dash for each step of a slider. Long and short dashes alternate. */
export function StepDashes({ min, max, step, value, isInverted }: StepDashesProps) {
  const count = Math.max(0, Math.floor((max - min) / step) + 1);
  const dashes = Array.from({ length: count }, (_, index) => min + index * step);
  const isOnDash = dashes.includes(value);
  const colourOf = (dash: number) => {
    if (!isOnDash || dash > value) return THEME.slider_dash_gray;
    return dash === value ? THEME.slider_blue : THEME.slider_dash_black;
  };
  return (
    <View style={styles.row} aria-hidden>
      {dashes.map((dash, index) => (
        <View key={dash} style={styles.place}>
          <VynText
            fontStyle="semiBold"
            size={(index % 2 === 0) === isInverted ? 'smallest' : 's'}
            color={colourOf(dash)}
          >
            |
          </VynText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  // The negative margins cancel the width of each dash, so that the dash is exactly above its value on the slider. The
  // width is needed, because phones don't render an element without a width.
  place: { width: 8, marginHorizontal: -4, alignItems: 'center' },
});
