import { useEffect, useState } from 'react';
import { type BiometricSensor, biometrics } from '../../platform/biometrics';
import { THEME } from '../theme/THEME';
import { Icon } from './Icon';

/**
 * Returns the type of the phone's biometric sensor. Returns null if the phone has no sensor, or until the sensor is
 * known.
 */
export function useSensor(): BiometricSensor | null {
  const [sensor, setSensor] = useState<BiometricSensor | null>(null);
  useEffect(() => {
    biometrics.sensor().then(setSensor, () => {});
  }, []);
  return sensor;
}

export function SensorIcon({ size, strokeWidth }: { size: number; strokeWidth?: number }) {
  const name = useSensor() === 'face' ? 'face' : 'fingerprint';
  return <Icon name={name} size={size} strokeWidth={strokeWidth} color={THEME.waitlist_blue} />;
}
