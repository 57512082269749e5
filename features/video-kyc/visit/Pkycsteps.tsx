/*
 * Draws a row of numbered circles with captions, joined by two dashed lines. The lines are
 * positioned absolutely, so they take no space in the row and the steps share its full width
 * equally. The whole row is one accessible element, so a screen reader reads its label, such as
 * "Step 2 of 3", instead of each circle.
 */
import { StyleSheet, View } from 'react-native';
import { DashedLine } from '../../../ui/DashedLine';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * Each text is also the React key of its step, so no two may be equal.
 */
const steps = ['Confirm Address\nDocument', 'Location\nof Visit', 'Schedule\nVisit'];

/** Shows the three steps of booking an agent's visit. `activeStep` is the number of highlighted steps. */
export const Pkycsteps = ({ activeStep }: { activeStep: number }) => (
  <View accessible accessibilityLabel={`Step ${activeStep} of ${steps.length}`} style={styles.row}>
    <View style={styles.lines}>
      <DashedLine style={styles.line} />
      <DashedLine style={styles.line} />
    </View>
    {steps.map((step, index) => {
      // `activeStep` counts from 1 and `index` from 0. With `activeStep` 2, the indexes 0 and 1
      // are highlighted and index 2 stays grey.
      const isDone = index < activeStep;
      return (
        <View key={step} style={styles.step}>
          <View style={[styles.circle, isDone && styles.done]}>
            <VynText size="xxxs" color={isDone ? THEME.text_white : THEME.tabs_top_primary}>
              {index + 1}
            </VynText>
          </View>
          <VynText size="xxs" color={THEME.text_gray}>
            {step}
          </VynText>
        </View>
      );
    })}
  </View>
);

/**
 * The insets of `lines` are a sixth of the row, which is the centre of the first and the last of
 * three equal columns. Another number of steps needs other insets. The top of 12 is about half the
 * circle's height of 25.
 */
const styles = StyleSheet.create({
  row: { width: '95%', flexDirection: 'row', alignSelf: 'center' },
  lines: {
    position: 'absolute',
    top: 12,
    left: '16.6%',
    right: '16.6%',
    flexDirection: 'row',
    justifyContent: 'space-around',
  },
  line: { width: '35%', borderColor: THEME.text_gray },
  step: { flex: 1, alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
  circle: {
    width: 25,
    height: 25,
    borderRadius: 12.5,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#eae8e8',
    ...SHADOW.level_1,
  },
  done: { backgroundColor: THEME.tabs_top_primary },
});
