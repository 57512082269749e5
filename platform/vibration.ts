import { Platform, Vibration as SystemVibration } from 'react-native';

interface Vibration {
  /** Vibrates for the given time. iPhones ignore the time and always vibrate for about half a second. */
  vibrate(milliseconds: number): void;
  /** Vibrates lightly. Used for each step of a slider. */
  tick(): void;
}

export const vibration: Vibration = {
  vibrate: (milliseconds) => SystemVibration.vibrate(milliseconds),
  tick() {
    if (Platform.OS !== 'ios') return vibration.vibrate(10);
    import('expo-haptics').then(({ selectionAsync }) => selectionAsync()).catch(() => {});
  },
};
