import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder, StyleSheet, View } from 'react-native';
import { displayInfo } from '../../platform/displayInfo';
import { vibration } from '../../platform/vibration';
import { Touchable } from '../buttons/Touchable';
import { SCREEN_WIDTH, SHADOW, THEME } from '../theme/THEME';
import { useHeldList } from '../useHeldList';
import { VynText } from '../VynText';

interface EmiTenureSliderProps {
  options: readonly number[];
  /** Selected option. If the parent component changes the option, the knob moves too. */
  selectedValue: number;
  /** Returns the accessibility label of an option, such as "6 months". */
  nameOf?: (value: number) => string;
  width?: number;
  height?: number;
  /** Called when the customer has dragged the knob to another option, or has tapped an option. */
  onValueSelectedFinish?: (value: number, index: number) => void;
  vibrateOnFocus?: boolean;
  /** False to hide the numbers. Use this if there are many options, because their numbers would overlap. */
  showNumbers?: boolean;
}

const KNOB = 24;

/**
 * Shows a slider for choosing one of a few numbers, such as the months of an EMI. The customer drags the knob or taps a
 * number.
 */
export function EmiTenureSlider({
  options,
  selectedValue,
  nameOf = String,
  width = SCREEN_WIDTH,
  height = 50,
  onValueSelectedFinish = () => {},
  vibrateOnFocus = false,
  showNumbers = true,
}: EmiTenureSliderProps) {
  const selected = Math.max(0, options.indexOf(selectedValue));
  const step = options.length > 1 ? (width - KNOB) / (options.length - 1) : 0;
  const [offset] = useState(() => new Animated.Value(selected * step));
  /** Index of the option under the finger, or null if the customer isn't dragging the knob. */
  const [held, setHeld] = useState<number | null>(null);

  useEffect(() => {
    const moving = Animated.spring(offset, {
      toValue: selected * step,
      bounciness: 0,
      useNativeDriver: displayInfo.nativeDriver,
    });
    if (held === null) moving.start();
    return () => moving.stop();
  }, [offset, selected, step, held]);

  // Touch areas are 44 points wide. If the numbers are hidden, the options can be closer together, so the touch areas
  // are narrower to avoid overlaps.
  const optionWidth = showNumbers ? 44 : Math.min(44, step);
  const choose = (index: number) => onValueSelectedFinish(options[index], index);
  const drawn = { selected, step, last: options.length - 1, held, vibrateOnFocus, choose };
  const newest = useRef(drawn);
  useEffect(() => {
    newest.current = drawn;
  });

  const list = useHeldList();
  const [responder] = useState(() => {
    const along = (dx: number) => {
      const { selected, step, last } = newest.current;
      return Math.min(Math.max(selected * step + dx, 0), last * step);
    };
    const nearest = (dx: number) => (newest.current.step ? Math.round(along(dx) / newest.current.step) : 0);
    const end = () => {
      list.release();
      setHeld(null);
    };
    return PanResponder.create({
      onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > 3 && Math.abs(dx) > Math.abs(dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: list.hold,
      onPanResponderMove: (_, { dx }) => {
        offset.setValue(along(dx));
        const index = nearest(dx);
        if (index === newest.current.held) return;
        setHeld(index);
        if (newest.current.vibrateOnFocus) vibration.tick();
      },
      onPanResponderRelease: (_, { dx }) => {
        end();
        if (nearest(dx) !== newest.current.selected) newest.current.choose(nearest(dx));
      },
      onPanResponderTerminate: end,
    });
  });

  const marked = held ?? selected;
  return (
    <View
      accessibilityRole="radiogroup"
      {...responder.panHandlers}
      style={[styles.slider, { width, height }]}
    >
      <View style={styles.track} />
      <Animated.View style={[styles.knob, SHADOW.level_1, { transform: [{ translateX: offset }] }]} />
      {options.map((value, index) => (
        <Touchable
          key={value}
          role="radio"
          label={nameOf(value)}
          state={{ checked: index === selected }}
          onPress={() => choose(index)}
          style={[
            styles.option,
            { width: optionWidth, height, left: index * step - (optionWidth - KNOB) / 2 },
          ]}
        >
          {showNumbers && (
            <VynText
              size="xxs"
              fontStyle={index === marked ? 'bold' : 'medium'}
              color={index === marked ? 'primary' : 'inactive'}
            >
              {value}
            </VynText>
          )}
        </Touchable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { alignSelf: 'center', userSelect: 'none' },
  track: {
    position: 'absolute',
    top: KNOB / 2 - 2,
    left: KNOB / 2,
    right: KNOB / 2,
    height: 4,
    borderRadius: 2,
    backgroundColor: THEME.emi_slider_gray,
  },
  knob: {
    position: 'absolute',
    width: KNOB,
    height: KNOB,
    borderRadius: KNOB / 2,
    borderWidth: 3,
    borderColor: THEME.bg_white,
    backgroundColor: THEME.slider_blue,
  },
  option: { position: 'absolute', alignItems: 'center', justifyContent: 'flex-end' },
});
