import { useEffect, useState } from 'react';
import { type BiometricSensor, biometrics } from '../../../platform/biometrics';
import { hasBiometrics } from '../signIn/hasBiometrics';

/** By what the phone can recognise its owner; null when it can't, or not yet known. */
export function useSensor(): BiometricSensor | null {
  const [sensor, setSensor] = useState<BiometricSensor | null>(null);
  useEffect(() => {
    if (hasBiometrics()) biometrics.sensor().then(setSensor, () => {});
  }, []);
  return sensor;
}
