import { useEffect, useRef, useState } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { battery } from '../../../platform/battery';
import { keyValueStore } from '../../../platform/keyValueStore';
import { os } from '../../../platform/os';
import { swipeSdk } from '../../../platform/swipeSdk';

/**
 * Storage key that says whether the customer has already seen the bar about battery optimisation. The value is deleted
 * when the customer turns on Swipe to Pay, so that the bar appears again.
 */
const KEY = 'seen-battery-optimisation';
const SHOWN_FOR_MS = 16_000;

async function isDue(): Promise<boolean> {
  if (os.name !== 'android' || (await keyValueStore.get(KEY)) === 'yes') return false;
  return battery.isOptimised();
}

async function openBatterySettings(): Promise<void> {
  if ((await swipeSdk.openBatterySettingsToast()) !== 'others') return;
  await battery.openSettings();
  await swipeSdk.startBatteryListener();
}

/**
 * Tells the customer once that battery optimisation is on, because it can delay payment requests. The setting is
 * checked each time the home tab is shown.
 */
export function useBatterySnack() {
  const [batterySnack, setBatterySnack] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  useFocusEffect(() => {
    let isFocused = true;
    async function handleBatteryOptimisation() {
      if (!(await isDue()) || !isFocused) return;
      setBatterySnack(true);
      timer.current = setTimeout(() => setBatterySnack(false), SHOWN_FOR_MS);
      await keyValueStore.set(KEY, 'yes');
    }
    // Ignores errors, because the setting is checked again the next time the home tab is shown.
    handleBatteryOptimisation().catch(() => {});
    return () => {
      isFocused = false;
    };
  });

  const dismissSnack = () => {
    setBatterySnack(false);
    openBatterySettings().catch(() => {});
  };
  return { batterySnack, dismissSnack };
}
