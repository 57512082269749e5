/** The sheets of UPI that may open over any page. The stores that open them say when one is needed. */
export const upiSheets = {
  RupayStatusModal: () => import('./status/RupayStatusModal'),
  OpenDashboardModal: () => import('./openDashboard/OpenDashboardModal'),
  CheckBalanceDrawer: () => import('./balance/CheckBalanceDrawer'),
  ReactivationSheet: () => import('./sim/ReactivationSheet'),
  UPINumberActivation: () => import('./numbers/UPINumberActivation'),
  UPILiteDrawer: () => import('./lite/UPILiteDrawer'),
  PinSetModal: () => import('./pin/PinSetModal'),
  SdkStatusBar: () => import('./status/SdkStatusBar'),
};

export type UpiSheet = keyof typeof upiSheets;
