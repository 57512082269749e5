import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HorizontalSlider } from '../../../ui/forms/HorizontalSlider';
import { getMoney } from '../../../ui/money/getMoney';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface FloatingSliderProps {
  min: number;
  max: number;
  step: number;
  /** Called with the chosen amount when the customer releases the slider, not while it moves. */
  filterDestination: (amount: number) => void;
}

const written = (amount: number) => getMoney(amount, true);

/** Slider with which the customer chooses the maximum cost of a trip. */
export function FloatingSlider({ min, max, step, filterDestination }: FloatingSliderProps) {
  const [amount, setAmount] = useState(max);
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <VynText fontStyle="medium">Your budget</VynText>
        <VynText size="m" fontStyle="bold">
          {written(amount)}
        </VynText>
      </View>
      <HorizontalSlider
        label="Your budget"
        textOf={written}
        min={min}
        max={max}
        step={step}
        initialValue={max}
        width={WIDTH}
        onChangeValue={setAmount}
        onValuesChangeFinish={filterDestination}
      />
    </View>
  );
}

/**
 * Width of the slider's track. The track is narrower than the page, because half of the thumb sticks out at each end.
 */
const WIDTH = DIMENSIONS.CONTAINER_WIDTH - 44;
const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  row: { flexDirection: 'row', justifyContent: 'space-between', alignSelf: 'stretch' },
});
