import { type Ref, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { os } from '../../platform/os';
import { TextInput, type TextInputHandle, type TextInputProps } from '../TextInput';
import { THEME } from '../theme/THEME';
import { VynText } from '../VynText';
import { fieldGround } from './FormCard';

interface CodeInputProps {
  label: string;
  value: string;
  codeLength: number;
  /** Called with the new code. The code only contains digits and is never longer than `codeLength`. */
  onChange: (code: string) => void;
  /** Called with the code when the last digit has been typed. */
  onFulfill?: (code: string) => void;
  disabled?: boolean;
  /**
   * True if the field ignores taps and typed digits. Use `isLocked` instead of `disabled` if the field gets the focus
   * as soon as it is enabled, because Android can't focus a disabled field.
   */
  isLocked?: boolean;
  autoFocus?: boolean;
  /** True to show dots instead of the digits. The digit that was typed last is visible for a moment. */
  isMasked?: boolean;
  /**
   * Border colour of the cells. The background is a lighter tone of this colour. By default, the cells look like other
   * text fields.
   */
  colour?: string;
  ref?: Ref<TextInputHandle>;
  textContentType?: TextInputProps['textContentType'];
}

const CELL_HEIGHT = 50;
/** Time for which the last digit of a masked code is visible, in milliseconds. */
const READABLE = 400;

/** Returns the index of the digit that was typed last, or undefined if the digit is already hidden. */
function useNewestDigit(value: string): number | undefined {
  const [settled, setSettled] = useState(value);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), READABLE);
    return () => clearTimeout(timer);
  }, [value]);
  return value.length > settled.length ? value.length - 1 : undefined;
}

/**
 * Shows a numeric code, such as an OTP, in a row of cells. An invisible text field covers the cells, so that pasting,
 * autofill, the keyboard and screen readers work as in any other text field.
 */
export function CodeInput({
  label,
  value,
  codeLength,
  onChange,
  onFulfill,
  disabled = false,
  isLocked = false,
  autoFocus = false,
  isMasked = false,
  colour,
  ref,
  textContentType = 'none',
}: CodeInputProps) {
  const [rowWidth, setRowWidth] = useState(0);
  const [isFocused, setIsFocused] = useState(false);
  // Never changes `secureTextEntry`, because iPhones would then delete all digits when the customer types the next one.
  // The cells hide or show the digits instead.
  const [isSecure] = useState(isMasked);
  // Last code that was passed to `onChange`. Autofill can report the same code twice before the parent component has
  // updated `value`.
  const reported = useRef(value);
  useLayoutEffect(() => {
    reported.current = value;
  }, [value]);

  const change = (text: string) => {
    if (isLocked) return;
    const digits = text.replace(/\D/g, '');
    // If the customer pastes a complete code after another complete code, the new code replaces the old one.
    const isReplaced = digits.length >= 2 * codeLength && digits.startsWith(value);
    const code = isReplaced ? digits.slice(-codeLength) : digits.slice(0, codeLength);
    if (code === reported.current) return;
    reported.current = code;
    onChange(code);
    if (code.length === codeLength) onFulfill?.(code);
  };

  const newest = useNewestDigit(value);
  const written = [...value].map((digit, index) => (isMasked && index !== newest ? '●' : digit));
  const slot = rowWidth / codeLength;
  const cellSize = slot * 0.9;

  return (
    <View
      testID="codeCells"
      // Without this prop, Android would move the text field to another parent view when `pointerEvents` changes. The
      // field gets the focus at that moment, and would lose it again.
      collapsable={false}
      pointerEvents={isLocked ? 'none' : 'auto'}
      style={styles.row}
      onLayout={({ nativeEvent }) => {
        if (nativeEvent.layout.width === rowWidth) return;
        LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
        setRowWidth(nativeEvent.layout.width);
      }}
    >
      {cellSize > 0 && (
        <>
          <View style={[styles.cells, { gap: slot * 0.1 }]} aria-hidden pointerEvents="none">
            {Array.from({ length: codeLength }, (_, index) => {
              const isNext = isFocused && index === Math.min(value.length, codeLength - 1);
              return (
                <View
                  key={index}
                  style={[
                    styles.cell,
                    { width: cellSize },
                    colour && { borderWidth: 1, borderColor: colour, backgroundColor: `${colour}26` },
                    isNext && styles.next,
                    isNext && colour && { borderColor: colour },
                  ]}
                >
                  <VynText fontStyle="medium" style={{ fontSize: Math.min(cellSize, CELL_HEIGHT) / 2 }}>
                    {written[index]}
                  </VynText>
                </View>
              );
            })}
          </View>
          <TextInput
            ref={ref}
            accessibilityLabel={label}
            value={value}
            onChangeText={change}
            onFocus={() => setIsFocused(true)}
            onBlur={() => setIsFocused(false)}
            editable={!disabled}
            // On Android, this prop would disable the text field, which then couldn't take the focus.
            aria-disabled={(isLocked && os.name === 'ios') || undefined}
            autoFocus={autoFocus}
            secureTextEntry={isSecure}
            keyboardType="number-pad"
            textContentType={textContentType}
            autoComplete={textContentType === 'oneTimeCode' ? 'one-time-code' : 'off'}
            caretHidden
            selectionColor="transparent"
            style={styles.field}
          />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { height: CELL_HEIGHT, alignSelf: 'stretch' },
  cells: { ...StyleSheet.absoluteFill, flexDirection: 'row', justifyContent: 'center' },
  cell: {
    ...fieldGround,
    height: CELL_HEIGHT,
    borderRadius: 5,
    alignItems: 'center',
    justifyContent: 'center',
  },
  next: { borderWidth: 1.5, borderColor: THEME.waitlist_blue },
  // The field isn't fully transparent, because iOS doesn't autofill invisible fields.
  field: { flex: 1, opacity: 0.02, color: 'transparent', backgroundColor: 'transparent' },
});
