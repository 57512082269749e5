import { useEffect, useRef, useState } from 'react';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { battery } from '../../../platform/battery';
import { keyValueStore } from '../../../platform/keyValueStore';
import { os } from '../../../platform/os';
import { swipeSdk } from '../../../platform/swipeSdk';

/** Forgotten when the customer switches Swipe to Pay on, so that the snack may show once more. */
const KEY = 'seen-battery-optimisation';
const SHOWN_FOR = 16_000;

async function isDue(): Promise<boolean> {
  if (os.name !== 'android' || (await keyValueStore.get(KEY)) === 'yes') return false;
  return battery.isOptimised();
}

async function openBatterySettings(): Promise<void> {
  if ((await swipeSdk.openBatterySettingsToast()) !== 'others') return;
  await battery.openSettings();
  await swipeSdk.startBatteryListener();
}

/** On each focus: whether to tell the customer, once, that saving battery may hold up requests to approve. */
export function useBatterySnack() {
  const [batterySnack, setBatterySnack] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  useFocusEffect(() => {
    let isFocused = true;
    async function handleBatteryOptimisation() {
      if (!(await isDue()) || !isFocused) return;
      setBatterySnack(true);
      timer.current = setTimeout(() => setBatterySnack(false), SHOWN_FOR);
      await keyValueStore.set(KEY, 'yes');
    }
    // Not worth a message: the snack may show at the next focus.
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
