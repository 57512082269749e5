import { useState } from 'react';
import { sleep } from '../../core/helpers/sleep';
import { useOnForeground } from '../../core/helpers/useOnForeground';
import { useNavigation } from '../../core/navigation/useNavigation';
import { links } from '../../platform/links';
import { permissions } from '../../platform/permissions';
import type { LatLng } from '../../platform/position';
import { toast } from '../../platform/toast';
import { useCustomerPlace } from './useCustomerPlace';

/**
 * Delay before the phone's settings open, in milliseconds, so that the customer can first read why the app needs the
 * location.
 */
const SETTINGS_DELAY_MS = 1000;

/**
 * Finds the customer's location. If that fails, returns the reason as `problem`, and `grantAccess` to fix the problem.
 */
export function useLocationAccess(onFound: (place: LatLng) => void) {
  const navigation = useNavigation();
  const [isOpeningSettings, setIsOpeningSettings] = useState(false);
  const { isLooking, problem, look, switchOn } = useCustomerPlace({
    onFound,
    onProblem(reason) {
      if (reason === 'denied' || reason === 'blocked')
        toast.show('Please grant location access to use this feature!', 'long');
    },
  });

  useOnForeground(async () => {
    // Searches the location again only if the customer has granted the permission in the settings. Otherwise the
    // system's permission dialog would open unexpectedly.
    const isRefused = problem === 'denied' || problem === 'blocked';
    if (isRefused && ['granted', 'limited'].includes(await permissions.check('LOCATION'))) look();
  });

  async function openSettings() {
    if (isOpeningSettings) return;
    setIsOpeningSettings(true);
    await sleep(SETTINGS_DELAY_MS);
    try {
      if (navigation.isFocused()) await links.openAppSettings();
    } catch {
      toast.show('Please grant location permission from settings', 'long');
    }
    setIsOpeningSettings(false);
  }

  return {
    isLooking,
    problem,
    look,
    isOpeningSettings,
    grantAccess: problem === 'no_gps' ? switchOn : openSettings,
  };
}
