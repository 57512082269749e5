/*
 * Mounts the UPI sheets side by side, above whichever page is open. They get no props, so nothing
 * here decides when one of them opens. The only state read here controls the status bar.
 */
import { StatusBar } from 'react-native';
import { os } from '../../../platform/os';
import { CheckBalanceDrawer } from '../balance/CheckBalanceDrawer';
import { UPILiteDrawer } from '../lite/UPILiteDrawer';
import { UPINumberActivation } from '../numbers/UPINumberActivation';
import { OpenDashboardModal } from '../openDashboard/OpenDashboardModal';
import { PinSetModal } from '../pin/PinSetModal';
import { ReactivationSheet } from '../sim/ReactivationSheet';
import { useUpiManagement } from '../useUpiManagement';
import { RupayStatusModal } from './RupayStatusModal';

/** The sheets of UPI that may open over any page. */
export function UpiSheets() {
  // A boolean, so changing from one running action to another causes no new render.
  const isOnSdkPage = useUpiManagement((state) => state.runningAction !== null);
  return (
    <>
      {isOnSdkPage && <StatusBar animated barStyle={os.name === 'ios' ? 'dark-content' : 'light-content'} />}
      <RupayStatusModal />
      <OpenDashboardModal />
      <CheckBalanceDrawer />
      <ReactivationSheet />
      <UPINumberActivation />
      <UPILiteDrawer />
      <PinSetModal />
    </>
  );
}
