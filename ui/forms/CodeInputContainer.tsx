/*
 * Combines a label, a field for the code and a countdown in one card. Typed text goes to the
 * parent through `setValue` and comes back as `value`, so the card doesn't store the code. It does
 * store the countdown and whether the code has been resent, and these two decide whether the time
 * or the resend button is visible.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { timeLeft } from '../../core/helpers/dates';
import { UnderlineButton } from '../buttons/UnderlineButton';
import { TextInput, type TextInputProps } from '../TextInput';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { useCountdown } from '../useCountdown';
import { VynText } from '../VynText';
import { CodeInput } from './CodeInput';
import type { SetValue } from './FieldRecord';
import { FormCard, fieldGround } from './FormCard';

interface CodeInputContainerProps {
  id: string | number;
  /**
   * Passed back unchanged as the second argument of `setValue`, so that one function can serve
   * several fields.
   */
  type: string;
  setValue: SetValue<string>;
  label: string;
  value: string;
  /**
   * Only disables the field. The resend button still works.
   */
  disabled?: boolean;
  /** Time until the OTP can be resent, in seconds. */
  timer?: number;
  autoFocus?: boolean;
  /** Called with the complete code. Only works if `codeInputType` is "Code". */
  onFulfill?: (code: string) => void;
  /**
   * Number of cells, 6 by default. The normal text field ignores it and doesn't limit the length.
   */
  codeLength?: number;
  onResend?: () => void;
  /**
   * False by default. The countdown is then still shown, but no button follows it.
   */
  resendAvailable?: boolean;
  /** "Code" shows a cell for each digit. "Text" shows a normal text field. */
  codeInputType?: 'Code' | 'Text';
  textContentType?: TextInputProps['textContentType'];
}

/** Shows a white panel in which the customer enters an OTP. The OTP can be resent once, after a countdown. */
export function CodeInputContainer({ id, ...props }: CodeInputContainerProps) {
  // A new `id` changes the key, so React mounts a new card. This restarts the countdown and allows
  // the customer to resend the code again.
  return <CodeCard key={`CodeInputContainer_${id}`} {...props} />;
}

function CodeCard({
  type,
  setValue,
  label,
  value,
  disabled = false,
  timer = 40,
  autoFocus,
  onFulfill,
  codeLength = 6,
  onResend,
  resendAvailable = false,
  codeInputType = 'Code',
  textContentType,
}: Omit<CodeInputContainerProps, 'id'>) {
  // The countdown runs to -1 instead of 0, so that "00:00" is visible for a full second before the
  // button replaces it.
  const { left, isOver, restart } = useCountdown(timer, { last: -1 });
  // Stays true as long as the card is mounted. It also keeps the time visible after the second
  // countdown, where the button would otherwise appear again.
  const [isUsedUp, setIsUsedUp] = useState(false);

  return (
    <FormCard style={styles.card}>
      <VynText size="xs" textAlign="left">
        {label}
      </VynText>
      {codeInputType === 'Code' ? (
        <CodeInput
          label={label}
          value={value}
          codeLength={codeLength}
          onChange={(code) => setValue(code, type)}
          onFulfill={onFulfill}
          disabled={disabled}
          autoFocus={autoFocus}
          textContentType={textContentType}
        />
      ) : (
        <TextInput
          accessibilityLabel={label}
          value={value}
          onChangeText={(text) => setValue(text, type)}
          editable={!disabled}
          keyboardType="numeric"
          textContentType={textContentType}
          autoComplete={textContentType === 'oneTimeCode' ? 'one-time-code' : 'off'}
          autoCorrect={false}
          style={styles.field}
        />
      )}
      {(!isOver || isUsedUp) && (
        <VynText fontStyle="medium" size="s" color="primary">
          {timeLeft(left)}
        </VynText>
      )}
      {resendAvailable && isOver && !isUsedUp && (
        <UnderlineButton
          text="Resend OTP"
          fontSize="s"
          fontStyle="medium"
          btnStyle={styles.resend}
          onPress={() => {
            // Restarting makes `isOver` false again, which hides the button and shows the time.
            // This happens even if `onResend` isn't set.
            restart();
            setIsUsedUp(true);
            onResend?.();
          }}
        />
      )}
    </FormCard>
  );
}

const styles = StyleSheet.create({
  card: { gap: DIMENSIONS.SPACING.sm, marginVertical: '2%' },
  field: {
    ...fieldGround,
    height: 40,
    borderRadius: 5,
    textAlign: 'center',
    color: THEME.text_black,
    fontFamily: THEME.text_font_family_medium,
    fontSize: THEME.text_size_m,
  },
  resend: { alignSelf: 'center' },
});
