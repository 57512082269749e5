import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { useAccountLinking } from '../../../shared/upi/linking/useAccountLinking';
import { OpenDashboardUtils } from '../../../shared/upi/openDashboard/OpenDashboardUtils';
import { useQuorvelUpi } from '../../../shared/upi/useQuorvelUpi';
import { useSimVerification } from '../sim/useSimVerification';
import { usePinSet } from './usePinSet';

const stores = [useQuorvelUpi, useSimVerification, useAccountLinking, usePinSet];
let leaving: ReturnType<typeof setTimeout> | undefined;

function resetSetup(): void {
  clearTimeout(leaving);
  leaving = undefined;
  for (const store of stores) store.getState().resetState();
}

/** Leaves the UPI setup. Resets the setup after the closing animation, so that the customer doesn't see the reset. */
export function leaveSetup(navigation: Pick<AppNavigation, 'navigate'>): void {
  navigation.navigate(OpenDashboardUtils.getReturnScreen());
  clearTimeout(leaving);
  leaving = setTimeout(resetSetup, 500);
}

/** Resets the data of an earlier UPI setup, but keeps `returnScreen`. */
export function enterSetup(): void {
  const { returnScreen, changeState } = useQuorvelUpi.getState();
  resetSetup();
  changeState({ returnScreen });
}
