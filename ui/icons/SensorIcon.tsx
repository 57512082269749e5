import { useEffect, useState } from 'react';
import { type BiometricSensor, biometrics } from '../../platform/biometrics';
import { THEME } from '../theme/THEME';
import { Icon } from './Icon';

/** By what the phone can recognise its owner; null when it can't, or not yet known. */
export function useSensor(): BiometricSensor | null {
  const [sensor, setSensor] = useState<BiometricSensor | null>(null);
  useEffect(() => {
    biometrics.sensor().then(setSensor, () => {});
  }, []);
  return sensor;
}

/** The finger or the face by which this phone recognises its owner. */
export function SensorIcon({ size, strokeWidth }: { size: number; strokeWidth?: number }) {
  const name = useSensor() === 'face' ? 'face' : 'fingerprint';
  return <Icon name={name} size={size} strokeWidth={strokeWidth} color={THEME.waitlist_blue} />;
}
