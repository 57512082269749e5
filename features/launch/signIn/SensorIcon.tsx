import { Icon } from '../../../ui/icons/Icon';
import { THEME } from '../../../ui/theme/THEME';
import { useSensor } from '../setup/useSensor';

/** The finger or the face by which this phone recognises its owner. */
export function SensorIcon({ size, strokeWidth }: { size: number; strokeWidth?: number }) {
  const name = useSensor() === 'face' ? 'face' : 'fingerprint';
  return <Icon name={name} size={size} strokeWidth={strokeWidth} color={THEME.waitlist_blue} />;
}
