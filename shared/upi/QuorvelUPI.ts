import * as banks from './bridge/banks';
import { checkUpiStatus, getUpiStatus } from './bridge/checkUpiStatus';
import { formatMandateList } from './bridge/formatMandateList';
import { getPermissions } from './bridge/getPermissions';
import { initUpiSdk } from './bridge/initUpiSdk';
import * as linkedAccounts from './bridge/linkedAccounts';
import * as liteMovements from './bridge/liteMovements';
import * as payments from './bridge/payments';
import { getRequestBodyForPinSet, getRupayQuorvel } from './bridge/pinSetBody';
import * as preChecks from './bridge/preChecks';
import { getSessionTokenState, removeVpaAccounts } from './bridge/sessionToken';
import { startProcess } from './bridge/startProcess';
import * as enums from './bridge/upiEnums';
import * as requests from './bridge/upiRequests';
import * as runners from './bridge/upiRunners';
import * as tiles from './bridge/upiTiles';
import { dashboardActionsList } from './home/payItems';

export type { ProcessType } from './bridge/upiEnums';

/** What the app asks of UPI. */
export const QuorvelUPI = {
  /** The id of the UPI tile among the home's tiles. */
  name: 'QuorvelUPI',
  ...enums,
  dashboardActionsList,
  ...requests,
  ...runners,
  ...payments,
  ...liteMovements,
  ...linkedAccounts,
  ...banks,
  ...tiles,
  ...preChecks,
  initUpiSdk,
  startProcess,
  getSessionTokenState,
  removeVpaAccounts,
  getPermissions,
  getUpiStatus,
  checkUpiStatus,
  getRupayQuorvel,
  getRequestBodyForPinSet,
  formatMandateList,
};
