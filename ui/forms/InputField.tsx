import { useState } from 'react';
import { type DimensionValue, StyleSheet } from 'react-native';
import { Skeleton } from '../placeholders/Skeleton';
import { TextInput, type TextInputProps } from '../TextInput';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { VynText } from '../VynText';
import { autofillOf } from './autofill';
import type { SetValue } from './FieldRecord';
import { ErrorLine, FormCard, fieldGround } from './FormCard';

export interface InputContainerProps {
  id?: string | number;
  /** Name of the field, which is passed to `setValue`. */
  type?: string;
  setValue?: SetValue<string>;
  /** Text above the field. If `showLabel` is false, the label is shown inside the field as its placeholder. */
  label?: string;
  labelColor?: string;
  loading?: boolean;
  /** Text inside the empty field. By default, this is the label if `showLabel` is false. */
  placeholder?: string;
  errMsg?: string | null;
  isError?: boolean;
  autoCapitalize?: TextInputProps['autoCapitalize'] | '';
  keyboardType?: TextInputProps['keyboardType'];
  value?: string;
  maxLength?: number;
  showMaxLength?: boolean;
  disabled?: boolean;
  autoFocus?: boolean;
  showLabel?: boolean;
  exampleText?: string;
  labelAlign?: 'left' | 'center' | 'right';
  inputAlign?: 'left' | 'center' | 'right';
  noShadow?: boolean;
  noMargin?: boolean;
  paddingTop?: DimensionValue;
  letterSpacing?: number;
}

/** Shows a text field on a white panel. The parent component stores and validates the value. */
export function InputField({
  type = 'input',
  setValue,
  label = '',
  labelColor,
  loading = false,
  placeholder,
  errMsg,
  isError = false,
  autoCapitalize,
  keyboardType = 'default',
  value = '',
  maxLength,
  showMaxLength = false,
  disabled = false,
  autoFocus = false,
  showLabel = true,
  exampleText = '',
  labelAlign = 'left',
  inputAlign = 'left',
  noShadow = false,
  noMargin = false,
  paddingTop = '5%',
  letterSpacing = 0,
  multiline = false,
}: InputContainerProps & { multiline?: boolean }) {
  const [textHeight, setTextHeight] = useState(0);
  const limit = showMaxLength && maxLength !== undefined ? `Maximum ${maxLength} characters` : '';
  const hasLine = isError || limit !== '';

  return (
    <FormCard
      noShadow={noShadow || !showLabel}
      paddingTop={showLabel ? paddingTop : 0}
      style={[!showLabel && styles.bare, !noMargin && styles.margin, hasLine && styles.endsWithLine]}
    >
      {showLabel && (
        <VynText fontStyle="medium" size="xs" color={labelColor} textAlign={labelAlign} style={styles.label}>
          {label}
        </VynText>
      )}
      <TextInput
        accessibilityLabel={label}
        aria-invalid={isError}
        value={value}
        // Removes the space that keyboards add after a suggested email ID.
        onChangeText={(text) => setValue?.(keyboardType === 'email-address' ? text.trim() : text, type)}
        placeholder={placeholder ?? (showLabel ? undefined : label)}
        autoCapitalize={autoCapitalize || undefined}
        autoComplete={autofillOf(type)}
        autoCorrect={false}
        contextMenuHidden
        keyboardType={keyboardType}
        maxLength={maxLength}
        editable={!disabled && !loading}
        // Keeps the cursor behind the masked digits "XXXX", even if the customer taps on them.
        selection={type === 'cardNumber' ? { start: value.length, end: value.length } : undefined}
        autoFocus={autoFocus}
        multiline={multiline}
        // In browsers, a multiline field doesn't grow with its text automatically.
        onContentSizeChange={
          multiline ? ({ nativeEvent }) => setTextHeight(nativeEvent.contentSize.height) : undefined
        }
        style={[
          styles.field,
          { textAlign: inputAlign, letterSpacing },
          showLabel ? styles.labelledField : styles.bareField,
          multiline && [styles.multiline, { minHeight: Math.max(50, textHeight) }],
        ]}
        focusedStyle={!showLabel && styles.bareFocused}
      />
      {loading && <Skeleton style={styles.loading} />}
      {exampleText ? (
        <VynText size="xxxs" color="inactive" textAlign="left" style={styles.example}>
          {exampleText}
        </VynText>
      ) : null}
      {isError ? (
        <ErrorLine text={errMsg ?? ''} />
      ) : limit ? (
        <VynText size="xxs" color={THEME.text_processing} textAlign="right" style={styles.limit}>
          {limit}
        </VynText>
      ) : null}
    </FormCard>
  );
}

const styles = StyleSheet.create({
  bare: { paddingHorizontal: 0, backgroundColor: 'transparent' },
  margin: { marginVertical: '2%' },
  endsWithLine: { paddingBottom: DIMENSIONS.SPACING.xs },
  label: { marginBottom: DIMENSIONS.SPACING.s },
  // Covers the empty field with a placeholder, so that the layout doesn't change when the value has loaded.
  loading: { height: 16, width: '50%', marginTop: -33, marginBottom: 17, marginLeft: '3%' },
  field: { height: 50, borderRadius: 10, color: THEME.text_black },
  labelledField: {
    ...fieldGround,
    paddingHorizontal: '3%',
    fontFamily: THEME.text_font_family_medium,
    fontSize: THEME.text_size_s,
  },
  bareField: {
    ...fieldGround,
    paddingLeft: 10,
    fontFamily: 'Manrope-Medium',
    fontSize: THEME.text_size_xs,
  },
  bareFocused: { backgroundColor: '#e5f4ff' },
  multiline: { height: undefined, paddingVertical: 10, textAlignVertical: 'top' },
  example: { marginTop: DIMENSIONS.SPACING.xs },
  limit: { paddingVertical: DIMENSIONS.SPACING.xs },
});
