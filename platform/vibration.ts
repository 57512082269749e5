import { Vibration as SystemVibration } from 'react-native';

interface Vibration {
  vibrate(milliseconds: number): void;
}

export const vibration: Vibration = { vibrate: (milliseconds) => SystemVibration.vibrate(milliseconds) };
