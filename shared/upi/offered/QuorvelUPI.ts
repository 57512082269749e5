import * as banks from '../bridge/banks';
import { checkUpiStatus, getUpiStatus } from '../bridge/checkUpiStatus';
import { formatMandateList } from '../bridge/formatMandateList';
import { getPermissions } from '../bridge/getPermissions';
import { initUpiSdk } from '../bridge/initUpiSdk';
import * as linkedAccounts from '../bridge/linkedAccounts';
import * as liteMovements from '../bridge/liteMovements';
import * as payments from '../bridge/payments';
import { getRequestBodyForPinSet, getRupayQuorvel } from '../bridge/pinSetBody';
import { getSessionTokenState, removeVpaAccounts } from '../bridge/sessionToken';
import * as enums from '../bridge/upiEnums';
import * as requests from '../bridge/upiRequests';
import * as runners from '../bridge/upiRunners';
import * as tiles from '../bridge/upiTiles';
import { dashboardActionsList } from '../home/payItems';
import { handleRetryTransactionStatus } from './handleRetryTransactionStatus';
import * as preChecks from './preChecks';
import { startProcess } from './startProcess';
import * as wholeAnswers from './wholeAnswers';

/** All UPI functions and constants in one object. */
export const QuorvelUPI = {
  name: enums.UPI_TILE,
  ...enums,
  dashboardActionsList,
  ...requests,
  ...runners,
  ...wholeAnswers,
  ...payments,
  handleRetryTransactionStatus,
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
