/** The sheets of UPI that may open over any page. The stores that open them say when one is needed. */
export type UpiSheet =
  | 'RupayStatusModal'
  | 'OpenDashboardModal'
  | 'CheckBalanceDrawer'
  | 'ReactivationSheet'
  | 'UPINumberActivation'
  | 'UPILiteDrawer'
  | 'PinSetModal'
  | 'SdkStatusBar';
