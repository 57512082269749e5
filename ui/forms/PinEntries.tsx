import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UnderlineButton } from '../buttons/UnderlineButton';
import { Icon } from '../icons/Icon';
import type { TextInputHandle } from '../TextInput';
import { DIMENSIONS, THEME } from '../theme/THEME';
import { VynText } from '../VynText';
import { CodeInput } from './CodeInput';

export const PIN_LENGTH = 4;

interface TypedPin {
  pin: string;
  confirmation: string;
}
export const noPin: TypedPin = { pin: '', confirmation: '' };

/** Returns true if the PIN is complete and the customer has typed the same PIN twice. */
export const isConfirmed = ({ pin, confirmation }: TypedPin) =>
  pin.length === PIN_LENGTH && confirmation === pin;

interface PinEntriesProps {
  typed: TypedPin;
  /** Called with both typed PINs. If the customer changes the first PIN, the second one is cleared. */
  onChange: (typed: TypedPin) => void;
  /** Called with the second PIN when it is complete. */
  onFulfill?: (confirmation: string) => void;
}

/** Asks the customer to enter a new PIN twice. */
export function PinEntries({ typed, onChange, onFulfill }: PinEntriesProps) {
  const { pin, confirmation } = typed;
  const [passwordHide, setPasswordHide] = useState(true);
  const second = useRef<TextInputHandle>(null);
  const isConfirmEditable = pin.length === PIN_LENGTH;

  useEffect(() => {
    if (isConfirmEditable) second.current?.focus();
  }, [isConfirmEditable]);

  return (
    <>
      <View style={styles.entry}>
        <View style={styles.labels}>
          <VynText fontStyle="medium">New PIN</VynText>
          <UnderlineButton
            text={passwordHide ? 'Show PIN' : 'Hide PIN'}
            fontSize="xxs"
            onPress={() => setPasswordHide(!passwordHide)}
          />
        </View>
        <CodeInput
          label="New PIN"
          value={pin}
          codeLength={PIN_LENGTH}
          onChange={(code) => onChange({ pin: code, confirmation: '' })}
          isMasked={passwordHide}
          autoFocus
        />
      </View>
      <View style={styles.entry}>
        <VynText fontStyle="medium" textAlign="left" color={isConfirmEditable ? undefined : THEME.text_gray}>
          Enter the PIN again
        </VynText>
        {/* Without `collapsable={false}`, the field would lose the focus on Android when the opacity changes. */}
        <View collapsable={false} style={!isConfirmEditable && styles.later}>
          <CodeInput
            ref={second}
            label="Enter the PIN again"
            value={confirmation}
            codeLength={PIN_LENGTH}
            onChange={(code) => onChange({ pin, confirmation: code })}
            onFulfill={onFulfill}
            isMasked={passwordHide}
            isLocked={!isConfirmEditable}
          />
        </View>
      </View>
    </>
  );
}

/** Tells the customer never to share the PIN. Render this text below the button that sets the PIN. */
export const PinPromise = () => (
  <View style={styles.promise}>
    <Icon name="lock" size={14} color={THEME.text_processing} />
    <VynText size="xxs" color={THEME.text_processing}>
      Never share your PIN. We’ll never ask for it.
    </VynText>
  </View>
);

const styles = StyleSheet.create({
  entry: { gap: DIMENSIONS.SPACING.s },
  labels: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  later: { opacity: 0.45 },
  promise: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.xs },
});
