import { checkUpiStatus, getUpiStatus } from './checkUpiStatus';
import { getPermissions } from './getPermissions';
import { initUpiSdk } from './sdk/initUpiSdk';
import { dashboardActions, processTypes, status } from './upiEnums';
import * as requests from './upiRequests';
import { getQuorvelUpiState } from './upiTiles';

export type { ProcessType } from './upiEnums';

/** What the app asks of UPI. */
export const QuorvelUPI = {
  /** The id of the UPI tile among the home's tiles. */
  name: 'QuorvelUPI',
  processTypes,
  dashboardActions,
  status,
  ...requests,
  initUpiSdk,
  getPermissions,
  getUpiStatus,
  checkUpiStatus,
  getQuorvelUpiState,
};
