/*
 * Maps each UPI sheet to a function that imports its module, so that loading can wait until the
 * sheet is needed. `Record<UpiSheet, …>` turns a sheet without a loader into a type error.
 */
import type { ScreenLoader } from '../../core/navigation/Routes';
import type { UpiSheet } from '../../shared/upi/UpiSheet';

/** How the code of each sheet loads. */
export const upiSheets: Readonly<Record<UpiSheet, ScreenLoader>> = {
  RupayStatusModal: () => import('./status/RupayStatusModal'),
  OpenDashboardModal: () => import('./openDashboard/OpenDashboardModal'),
  CheckBalanceDrawer: () => import('./balance/CheckBalanceDrawer'),
  ReactivationSheet: () => import('./sim/ReactivationSheet'),
  UPINumberActivation: () => import('./numbers/UPINumberActivation'),
  UPILiteDrawer: () => import('./lite/UPILiteDrawer'),
  PinSetModal: () => import('./pin/PinSetModal'),
  SdkStatusBar: () => import('./status/SdkStatusBar'),
};
