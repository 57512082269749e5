import { Linking } from 'react-native';
import { optionalNativeModule } from './optionalNativeModule';

/** Whether Android saves battery at the cost of what the app does while it is behind. */
export interface Battery {
  /** A build without the module counts as not restricted. */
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
