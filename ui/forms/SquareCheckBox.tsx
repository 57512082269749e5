/*
 * Draws a square checkbox, alone or in a row with a text beside it. Neither component stores the
 * checked state: a tap only reports the opposite of the current `isChecked`, and the box changes
 * when the parent passes the new value back.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { hitSlopFor, Touchable } from '../buttons/Touchable';
import { Icon } from '../icons/Icon';
import { SCREEN_WIDTH, THEME } from '../theme/THEME';
import { VynText } from '../VynText';

interface SquareCheckBoxProps {
  fillColor?: string;
  isChecked?: boolean;
  /** Called with the new state when the customer taps the checkbox. The parent component must update `isChecked`. */
  onChange?: (isChecked: boolean) => void;
  size?: number;
  disabled?: boolean;
  CheckBoxStyle?: StyleProp<ViewStyle>;
  /** Accessibility label. */
  label?: string;
}

/**
 * `CheckBoxStyle` comes last in the style list, so it can override the size, the margin and the
 * colours, including the fill of a checked box.
 */
export function SquareCheckBox({
  fillColor = THEME.waitlist_blue,
  isChecked = false,
  onChange,
  size = 24,
  disabled = false,
  CheckBoxStyle,
  label,
}: SquareCheckBoxProps) {
  // The icon and the right margin scale with the box: a `size` of 20 gives 14 for both.
  return (
    <Touchable
      role="checkbox"
      label={label}
      state={{ checked: isChecked }}
      disabled={disabled}
      onPress={() => onChange?.(!isChecked)}
      pressedOpacity={0.5}
      hitSlop={hitSlopFor(size)}
      style={[
        styles.box,
        { width: size, height: size, marginRight: size * 0.7, borderColor: fillColor },
        isChecked && { backgroundColor: fillColor },
        CheckBoxStyle,
      ]}
    >
      {isChecked && <Icon name="check" size={size * 0.7} color={THEME.text_white} strokeWidth={3} />}
    </Touchable>
  );
}

/**
 * `memo` skips a render only if all props are unchanged, so `onChecked` should be a stable
 * function.
 */
interface SquareCheckBoxContainerProps {
  onChecked?: (isChecked: boolean) => void;
  isChecked?: boolean;
  disabled?: boolean;
  text?: string;
  checkBoxSize?: number;
}

/** Shows a checkbox with a text. A tap on the text doesn't change the checkbox. */
export const SquareCheckBoxContainer = memo(function SquareCheckBoxContainer({
  onChecked,
  isChecked,
  disabled,
  text = '',
  checkBoxSize = 20,
}: SquareCheckBoxContainerProps) {
  // The text is also the accessibility label of the box. An undefined `isChecked` or `disabled`
  // becomes false through the defaults of `SquareCheckBox`.
  return (
    <View style={styles.row}>
      <View style={styles.boxColumn}>
        <SquareCheckBox
          label={text}
          size={checkBoxSize}
          isChecked={isChecked}
          disabled={disabled}
          onChange={onChecked}
        />
      </View>
      <VynText size="xxs" textAlign="left" style={styles.text}>
        {text}
      </VynText>
    </View>
  );
});

/**
 * `boxColumn` and `text` together fill exactly 100% of the row.
 */
const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', borderWidth: 2, borderRadius: 5 },
  row: { flexDirection: 'row', alignSelf: 'center', alignItems: 'center', width: SCREEN_WIDTH * 0.85 },
  boxColumn: { width: '15%' },
  text: { width: '85%' },
});
