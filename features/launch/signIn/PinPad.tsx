import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { keys } from '../../../platform/keys';
import { Touchable } from '../../../ui/buttons/Touchable';
import { useStableCallback } from '../../../ui/forms/useStableCallback';
import { Icon } from '../../../ui/icons/Icon';
import { SensorIcon } from '../../../ui/icons/SensorIcon';
import { DIMENSIONS, SCREEN_HEIGHT, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface PinPadProps {
  onDigit: (digit: string) => void;
  onDelete: () => void;
  /**
   * True if the pad ignores presses, for example while the PIN is being checked. The keys don't look disabled, because
   * the check only takes a moment.
   */
  disabled?: boolean;
  /** Called when the customer presses the biometrics key beside the 0. Undefined hides this key. */
  onBiometrics?: () => void;
}

const rows = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
];
/** Size of a key in points. Four rows must fit on the smallest phones. */
const KEY_SIZE = Math.min(72, Math.round(SCREEN_HEIGHT * 0.088));

/** Number pad for the PIN. The app doesn't use the phone's keyboard, because a keyboard app could record the PIN. */
export function PinPad({ onDigit, onDelete, disabled = false, onBiometrics }: PinPadProps) {
  const takeKey = useStableCallback((key: string) => {
    if (disabled) return;
    if (/^\d$/.test(key)) onDigit(key);
    if (key === 'Backspace') onDelete();
  });
  useFocusEffect(() => keys.onKey(takeKey));

  const digitKey = (digit: string) => (
    <Touchable
      key={digit}
      label={digit}
      disabled={disabled}
      pressedOpacity={0.4}
      onPress={() => onDigit(digit)}
      style={[styles.key, styles.digit]}
    >
      <VynText fontStyle="medium" style={styles.number}>
        {digit}
      </VynText>
    </Touchable>
  );
  const iconKey = (icon: ReactNode, label: string, onPress: () => void) => (
    <Touchable label={label} disabled={disabled} pressedOpacity={0.4} onPress={onPress} style={styles.key}>
      {icon}
    </Touchable>
  );

  return (
    <View style={styles.pad}>
      {rows.map((digits) => (
        <View key={digits[0]} style={styles.row}>
          {digits.map(digitKey)}
        </View>
      ))}
      <View style={styles.row}>
        {onBiometrics ? (
          iconKey(<SensorIcon size={28} />, 'Use fingerprint or face', onBiometrics)
        ) : (
          <View style={styles.key} />
        )}
        {digitKey('0')}
        {iconKey(<Icon name="backspace" size={28} />, 'Delete', onDelete)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  pad: { gap: DIMENSIONS.SPACING.sm },
  row: { flexDirection: 'row', gap: DIMENSIONS.SPACING.l },
  key: {
    width: KEY_SIZE,
    height: KEY_SIZE,
    borderRadius: KEY_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  digit: { backgroundColor: THEME.bg_white, ...SHADOW.level_1 },
  number: { fontSize: THEME.text_size_xxl },
});
