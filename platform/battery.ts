import { Linking } from 'react-native';
import { optionalNativeModule } from './optionalNativeModule';

/** Android's battery optimisation, which can stop the app's work in the background. */
export interface Battery {
  /**
   * Returns true if Android restricts the app to save battery. Returns false if this build doesn't contain the native
   * module.
   */
  isOptimised(): Promise<boolean>;
  openSettings(): Promise<void>;
}

interface BatteryModule {
  isBatteryOptimizationEnabledAsync(): Promise<boolean>;
}

export const battery: Battery = {
  isOptimised: async () =>
    optionalNativeModule<BatteryModule>('ExpoBattery')?.isBatteryOptimizationEnabledAsync() ?? false,
  openSettings: () => Linking.sendIntent('android.settings.IGNORE_BATTERY_OPTIMIZATION_SETTINGS'),
};
