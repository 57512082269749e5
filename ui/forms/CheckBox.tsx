/*
 * Draws a checkbox from its props alone, without state or events. A checked box is a stack of
 * layers: the gradient fills the circle, and a white disc with a dot or a check mark lies on top
 * of it. Later children cover earlier ones, so the gradient must come first.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../icons/Icon';
import { THEME } from '../theme/THEME';

/**
 * Keys and values are the same, so the type made from the keys also accepts the values.
 */
export const CHECK_TYPES = { CIRCLE: 'CIRCLE', CHECK: 'CHECK' } as const;
export const CHECKBOX_SIZE = 24;

interface CheckBoxProps {
  isChecked?: boolean;
  checkType?: keyof typeof CHECK_TYPES;
  hasBorder?: boolean;
}

/** Draws a round checkbox that can't be pressed itself. The row that contains the checkbox must handle the press. */
export function CheckBox({
  isChecked = false,
  checkType = CHECK_TYPES.CIRCLE,
  hasBorder = false,
}: CheckBoxProps) {
  // The outer circle clips the rectangular gradient to a round shape. The dot works in a similar
  // way: a lighter copy sits 3 higher inside a clipping dot, which leaves a darker edge at the
  // bottom.
  return (
    <View style={[styles.circle, hasBorder && styles.border]}>
      {isChecked && <LinearGradient colors={['#0091FB', '#0085E5']} style={StyleSheet.absoluteFill} />}
      {isChecked && checkType === CHECK_TYPES.CIRCLE && (
        <View style={styles.disc}>
          <View style={[styles.dot, { backgroundColor: '#007AD3' }]}>
            <View style={[styles.dot, { top: -3, backgroundColor: '#0085E5' }]} />
          </View>
        </View>
      )}
      {isChecked && checkType === CHECK_TYPES.CHECK && (
        <View>
          <Icon name="check" size={CHECKBOX_SIZE * 0.6} color={THEME.text_white} strokeWidth={3} />
        </View>
      )}
    </View>
  );
}

/**
 * 24 * 0.8 = 19.2, which leaves a ring of 2.4 around the disc where the gradient is visible.
 */
const DISC = CHECKBOX_SIZE * 0.8;
/**
 * Doesn't grow with `CHECKBOX_SIZE`, unlike the disc and the check mark.
 */
const DOT = 12;
const styles = StyleSheet.create({
  circle: {
    width: CHECKBOX_SIZE,
    height: CHECKBOX_SIZE,
    borderRadius: CHECKBOX_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: THEME.button_inactive,
  },
  border: { borderWidth: 1.5, borderColor: THEME.waitlist_blue },
  disc: {
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_white,
  },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2, overflow: 'hidden' },
});
