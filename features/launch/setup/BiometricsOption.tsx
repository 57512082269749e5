/*
 * Shows a row with a switch for logging in with the phone's biometric sensor. It keeps no state:
 * the parent passes `isOn` and has to change it in `onToggle`.
 */
import { StyleSheet, View } from 'react-native';
import type { BiometricSensor } from '../../../platform/biometrics';
import { os } from '../../../platform/os';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynSwitch } from '../../../ui/VynSwitch';
import { VynText } from '../../../ui/VynText';

interface BiometricsOptionProps {
  sensor: BiometricSensor;
  isOn: boolean;
  onToggle: () => void;
}

const nameOf = (sensor: BiometricSensor): string => {
  // On iOS, a sensor other than `face` is called Touch ID. So `face` gives "Log in with Face ID",
  // and `fingerprint` gives "Log in with Touch ID".
  if (os.name === 'ios') return sensor === 'face' ? 'Face ID' : 'Touch ID';
  // The record needs an entry for each sensor type, or the label would end in "undefined".
  return { fingerprint: 'fingerprint', face: 'face', iris: 'iris' }[sensor];
};

export function BiometricsOption({ sensor, isOn, onToggle }: BiometricsOptionProps) {
  // Used both as the visible text and as the label of the switch, so the two can't differ.
  const label = `Log in with ${nameOf(sensor)}`;
  return (
    <View style={styles.row}>
      <View style={styles.icon}>
        <Icon name={sensor === 'fingerprint' ? 'fingerprint' : 'face'} color={THEME.waitlist_blue} />
      </View>
      <View style={styles.texts}>
        <VynText fontStyle="semiBold" textAlign="left">
          {label}
        </VynText>
        <VynText size="xxs" textAlign="left" color={THEME.text_processing}>
          You can still log in with your app PIN
        </VynText>
      </View>
      <VynSwitch value={isOn} onToggle={onToggle} size={24} label={label} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: DIMENSIONS.SPACING.sm },
  icon: {
    width: 44,
    height: 44,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_blue_tint,
  },
  texts: { flex: 1, gap: 2 },
});
