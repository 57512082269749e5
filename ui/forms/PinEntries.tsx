import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UnderlineButton } from '../buttons/UnderlineButton';
import type { TextInputHandle } from '../TextInput';
import { DIMENSIONS } from '../theme/THEME';
import { VynText } from '../VynText';
import { CodeCells } from './CodeCells';

export const PIN_LENGTH = 4;

interface PinEntriesProps {
  pin: string;
  confirmation: string;
  /** A new first entry comes with an empty second one: what confirmed the old says nothing about the new. */
  onChange: (pin: string, confirmation: string) => void;
  /** The second entry is complete. */
  onFulfill?: (confirmation: string) => void;
}

/** Asks for a new PIN twice. */
export function PinEntries({ pin, confirmation, onChange, onFulfill }: PinEntriesProps) {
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
            color="primary"
            fontSize="xxs"
            onPress={() => setPasswordHide(!passwordHide)}
          />
        </View>
        <CodeCells
          label="New PIN"
          value={pin}
          codeLength={PIN_LENGTH}
          onChange={(code) => onChange(code, '')}
          isMasked={passwordHide}
          autoFocus
        />
      </View>
      <View style={[styles.entry, !isConfirmEditable && styles.later]}>
        <VynText fontStyle="medium" textAlign="left">
          Enter it once more
        </VynText>
        <CodeCells
          ref={second}
          label="Enter it once more"
          value={confirmation}
          codeLength={PIN_LENGTH}
          onChange={(code) => onChange(pin, code)}
          onFulfill={onFulfill}
          isMasked={passwordHide}
          disabled={!isConfirmEditable}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  entry: { gap: DIMENSIONS.SPACING.s },
  labels: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  later: { opacity: 0.45 },
});
