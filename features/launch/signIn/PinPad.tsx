import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { keys } from '../../../platform/keys';
import { Touchable } from '../../../ui/buttons/Touchable';
import { useStableCallback } from '../../../ui/forms/useStableCallback';
import { Icon } from '../../../ui/icons/Icon';
import { SensorIcon } from '../../../ui/icons/SensorIcon';
import { DIMENSIONS, SHADOW, THEME } from '../../../ui/theme/THEME';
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
/** Number pad for the PIN. The app doesn't use the phone's keyboard, because a keyboard app could record the PIN. */
export function PinPad({ onDigit, onDelete, disabled = false, onBiometrics }: PinPadProps) {
  const takeKey = useStableCallback((key: string) => {
    if (disabled) return;
    if (/^\d$/.test(key)) onDigit(key);
    if (key === 'Backspace') onDelete();
  });
  useFocusEffect(() => keys.onKey(takeKey));

  // Four rows must fit on the smallest phones and in split screen.
  const size = Math.min(72, Math.round(useWindowDimensions().height * 0.088));
  const keyStyle = [styles.key, { width: size, height: size, borderRadius: size / 2 }];
  const digitKey = (digit: string) => (
    <Touchable
      key={digit}
      label={digit}
      disabled={disabled}
      pressedOpacity={0.4}
      onPress={() => onDigit(digit)}
      style={[keyStyle, styles.digit]}
    >
      <VynText fontStyle="medium" style={styles.number}>
        {digit}
      </VynText>
    </Touchable>
  );
  const iconKey = (icon: ReactNode, label: string, onPress: () => void) => (
    <Touchable label={label} disabled={disabled} pressedOpacity={0.4} onPress={onPress} style={keyStyle}>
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
          <View style={keyStyle} />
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
  key: { alignItems: 'center', justifyContent: 'center' },
  digit: { backgroundColor: THEME.bg_white, ...SHADOW.level_1 },
  number: { fontSize: THEME.text_size_xxl },
});
