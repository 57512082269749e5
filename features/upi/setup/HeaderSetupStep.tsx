/*
 * Draws the progress header of the UPI setup: three numbered circles with a line behind them that
 * fills as the setup advances. HeaderSetupStep takes the current step and the finished flag from
 * useQuorvelUpi and turns them into a position in the steps table. That position decides how each
 * InfoStep looks and how far ProgressLine moves its coloured bar.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { createEmptyArray } from '../../../core/helpers/createEmptyArray';
import { displayInfo } from '../../../platform/displayInfo';
import { useQuorvelUpi } from '../../../shared/upi/useQuorvelUpi';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * The order matters: steps before the current one count as done, and the index plus one is the
 * number shown. fill is the share of the line covered at that step, so 0.5 ends at the middle
 * circle.
 */
const steps = [
  { state: 'SIM_VERIFICATION', label: 'SIM Verification', fill: 0 },
  { state: 'ACCOUNT_LINKING', label: 'Account Link', fill: 0.5 },
  { state: 'PIN_SET', label: 'Set up PIN', fill: 1 },
] as const;

/**
 * Each step is 30% wide and the row spreads them out, so the circle centres lie at 15%, 50% and
 * 85%. The line therefore starts at 15% and covers 70%; change these values together.
 */
const LINE = DIMENSIONS.CONTAINER_WIDTH * 0.7;
const CIRCLE = 40;
const REACHED = '#0093f7';
const REST = '#e4e4e4';

export function HeaderSetupStep() {
  const { setupUiState, finished } = useQuorvelUpi();
  // A state outside the table gives -1, so fill is undefined, no step is current, and steps are
  // done only if finished is set.
  const current = steps.findIndex(({ state }) => state === setupUiState);
  return (
    <View style={styles.row}>
      <ProgressLine fill={steps[current]?.fill} isFinished={finished} />
      {steps.map(({ state, label }, index) => (
        <InfoStep
          key={state}
          number={index + 1}
          label={label}
          isDone={finished || index < current}
          isCurrent={index === current}
        />
      ))}
    </View>
  );
}

interface InfoStepProps {
  number: number;
  label: string;
  isDone: boolean;
  isCurrent: boolean;
}

function InfoStep({ number, label, isDone, isCurrent }: InfoStepProps) {
  // isDone is tested first because the last step can be both current and done once the setup has
  // finished.
  const ground = isDone ? REACHED : isCurrent ? '#e5f4ff' : THEME.button_inactive;
  const state = isDone ? 'done' : isCurrent ? 'current step' : 'not started yet';
  return (
    <View style={styles.step} accessible accessibilityLabel={`Step ${number}: ${label}, ${state}`}>
      <View style={[styles.circle, { backgroundColor: ground }]}>
        {isDone ? (
          <Icon name="check" size={20} color={THEME.text_white} strokeWidth={3} />
        ) : (
          <VynText fontStyle="bold">{number}</VynText>
        )}
      </View>
      <VynText size="xxxs" fontStyle="bold" color={isDone || isCurrent ? 'black' : 'inactive'}>
        {label}
      </VynText>
    </View>
  );
}

/** Animates the progress line. If `fill` is undefined, the line keeps its length. */
function ProgressLine({ fill, isFinished }: { fill?: number; isFinished: boolean }) {
  // The state initialiser keeps one animated value for the life of the component; a new value at
  // each render would lose the progress.
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (fill === undefined) return;
    const filling = Animated.timing(progress, {
      toValue: fill,
      duration: displayInfo.reducesMotion() ? 0 : 2000,
      useNativeDriver: displayInfo.nativeDriver,
    });
    filling.start();
    // Stops a running animation before one with a new target starts, and also when the header
    // unmounts.
    return () => filling.stop();
  }, [fill, progress]);
  // The bar is as long as the line and slides in from the left, clipped by overflow. With a line
  // of 280, fill 0.5 gives an offset of -140, so the left half is covered.
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-LINE, 0] });
  return (
    <View style={styles.line}>
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX }] }]}>
        <LinearGradient
          colors={[REACHED, REST]}
          locations={isFinished ? [1, 1] : [0.5, 1]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
      <View style={styles.gaps}>
        {createEmptyArray(Math.floor(LINE / 3 / 3.5)).map((index) => (
          <View key={index} style={styles.gap} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  step: { width: '30%', alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  line: {
    position: 'absolute',
    top: CIRCLE / 2,
    left: '15%',
    width: LINE,
    height: 1.5,
    overflow: 'hidden',
    backgroundColor: REST,
  },
  gaps: { ...StyleSheet.absoluteFill, flexDirection: 'row', justifyContent: 'space-evenly' },
  gap: { width: 3, backgroundColor: THEME.bg_white },
});
