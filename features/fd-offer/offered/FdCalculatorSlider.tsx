/*
 * Shows a slider with a scale and the currently selected amount above it. Moving the slider
 * changes only the local amount; finishing a choice also logs it and tells the parent. The slider
 * is drawn after the block has been measured, because it needs a width in numbers.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { FdDetailsState } from '../../../shared/fd/FdDetailsState';
import { HorizontalSlider } from '../../../ui/forms/HorizontalSlider';
import { getMoney } from '../../../ui/money/getMoney';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface FdCalculatorHandle {
  /**
   * Returns the amount currently displayed, which may be ahead of the last one passed to
   * onValueChange while the slider is being moved.
   */
  getAmount(): number;
}

interface FdCalculatorSliderProps {
  /**
   * Called when a choice is finished, not for intermediate values and not for the initial amount.
   */
  onValueChange: (amount: number) => void;
  ref?: Ref<FdCalculatorHandle>;
}

/**
 * Used for both the slider's step and the number of ticks, so the scale keeps matching the
 * selectable amounts.
 */
const STEP = 3920;

/**
 * Slider for trying different deposit amounts. Don't use the selected amount in an application, because banks don't
 * accept all amounts on the slider.
 */
export function FdCalculatorSlider({ onValueChange, ref }: FdCalculatorSliderProps) {
  const { FD_MINIMUM, FD_MAXIMUM } = FdDetailsState.config.onboarding;
  // CalculatorDetails starts with the same half of the maximum. Change both together, or its
  // earnings won't fit the displayed amount.
  const [amount, setAmount] = useState(FD_MAXIMUM / 2);
  // 0 means not measured yet and keeps the slider and scale hidden. A block 300 wide gives a
  // slider length of 288.
  const [sliderLength, setSliderLength] = useState(0);
  // Without a dependency list the handle is renewed after every render, so getAmount doesn't
  // return an outdated amount.
  useImperativeHandle(ref, () => ({ getAmount: () => amount }));

  // Kept apart from setAmount, which handles the intermediate values, so that one gesture neither
  // floods the log nor recalculates the parent's earnings at each step.
  const choose = (fdAmount: number) => {
    EventLogger.actionEvent({ action: 'FDValueSelected', pageName: 'SecuredOffer', fdAmount });
    setAmount(fdAmount);
    onValueChange(fdAmount);
  };
  // The number of ticks includes both ends of the scale. For a range from 2000 to 100000, 98000 /
  // 3920 = 25 steps need 26 ticks.
  return (
    <View
      style={styles.block}
      onLayout={({ nativeEvent }) => setSliderLength(nativeEvent.layout.width * 0.96)}
    >
      <View style={styles.head}>
        <VynText size="xxs" fontStyle="bold">
          Choose your FD Amount
        </VynText>
        <MoneyComp
          amount={amount}
          size="xs"
          textColor={THEME.waitlist_blue}
          hideSuperScript
          animated
          animationCountBy={980}
        />
      </View>
      {sliderLength > 0 && (
        <>
          <HorizontalSlider
            label="Choose your FD Amount"
            textOf={(value) => getMoney(value, true)}
            min={FD_MINIMUM}
            max={FD_MAXIMUM}
            step={STEP}
            initialValue={amount}
            width={sliderLength}
            onChangeValue={setAmount}
            onValuesChangeFinish={choose}
            customMarker={CustomMarker}
            trackStyle={styles.track}
            selectedStyle={styles.track}
          />
          <FdSliderStepLabel count={Math.floor((FD_MAXIMUM - FD_MINIMUM) / STEP) + 1} />
        </>
      )}
    </View>
  );
}

/**
 * Defined outside the slider component so that its identity is stable. A component created during
 * rendering would be mounted again each time.
 */
const CustomMarker = () => (
  <View style={styles.marker}>
    <View style={styles.dot} />
  </View>
);

/** Draws the slider's scale. Each short tick is followed by two tall ticks. */
const FdSliderStepLabel = ({ count }: { count: number }) => (
  <View style={styles.ticks} aria-hidden>
    {Array.from({ length: count }, (_, tick) => (
      <View key={`tick ${tick + 1}`} style={[styles.tick, tick % 3 === 0 ? styles.short : styles.tall]} />
    ))}
  </View>
);

/**
 * The ticks are spread evenly over the full width, so their distance follows from their number.
 */
const styles = StyleSheet.create({
  block: { width: '90%', alignSelf: 'center', alignItems: 'center' },
  head: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  track: { height: 5 },
  marker: { width: 25, height: 25, alignItems: 'center', justifyContent: 'flex-end' },
  dot: { height: '87%', aspectRatio: 1, borderRadius: 13, backgroundColor: THEME.bg_black },
  ticks: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    justifyContent: 'space-between',
    height: 10,
    marginTop: '5%',
  },
  tick: { width: 3, borderRadius: 2 },
  short: { height: 7, backgroundColor: THEME.waitlist_blue },
  tall: { height: 14, backgroundColor: THEME.light_grey },
});
