import { useState } from 'react';
import { sleep } from '../../core/helpers/sleep';
import { useOnForeground } from '../../core/helpers/useOnForeground';
import { useNavigation } from '../../core/navigation/useNavigation';
import { links } from '../../platform/links';
import { permissions } from '../../platform/permissions';
import type { LatLng } from '../../platform/position';
import { toast } from '../../platform/toast';
import { useCustomerPlace } from './useCustomerPlace';

/** The customer reads first why the settings open. */
const PAUSE_BEFORE_SETTINGS = 1000;

/** For pages that look around the customer: where that is, or why it isn't known and how to change that. */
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
    // Only who has changed it in the settings: the system's question would come out of nowhere.
    const isRefused = problem === 'denied' || problem === 'blocked';
    if (isRefused && ['granted', 'limited'].includes(await permissions.check('LOCATION'))) look();
  });

  async function openSettings() {
    if (isOpeningSettings) return;
    setIsOpeningSettings(true);
    await sleep(PAUSE_BEFORE_SETTINGS);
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
