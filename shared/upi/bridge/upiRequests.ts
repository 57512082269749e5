import { catchAndThrowQuorvelUPI } from '../../../core/errors/catchAndThrow';
import { createQuorvelUPIError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { EventLogger } from '../../../core/logging/EventLogger';
import { API_URLS } from '../../../core/requests/API_URLS';
import type { RequestOptions } from '../../../core/requests/APIService';
import { QuorvelUPIApiService } from '../../paymentSdk/QuorvelUPIApiService';
import type { SdkRequest } from '../../paymentSdk/sdkMessages';
import type { UpiStatus } from './upiEnums';

// Each function fetches a prepared SDK request from the backend. `runOnSdk` sends the request to the SDK.

type Body = Record<string, unknown>;
type Edit = (request: SdkRequest) => SdkRequest;

async function ask(
  name: string,
  url: string,
  options?: RequestOptions<SdkRequest>,
  edit: Edit = (request) => request,
): Promise<SdkRequest> {
  try {
    return edit(await new QuorvelUPIApiService(url, options).sendRequest());
  } catch (error) {
    throw catchAndThrowQuorvelUPI(error, name);
  }
}

const validator = QuorvelUPIApiService.requestValidator;
const get = (name: string, url: string, edit?: Edit) => () => ask(name, url, { validator }, edit);
const post = (name: string, url: string, edit?: Edit) => (body: Body) =>
  ask(name, url, { method: 'POST', body, validator }, edit);

const withPayload =
  (fields: object): Edit =>
  (request) => ({ ...request, payload: { ...request.payload, ...fields } });

/** Hides the SDK's status page, because the app has its own payment status page. */
const withoutStatusScreen = withPayload({ showStatusScreen: false });

/** Converts `offset` and `limit` to numbers, because the backend returns strings and the SDK needs numbers. */
const withNumericPage: Edit = (request) => {
  const { offset, limit } = request.payload ?? {};
  if (offset === undefined || limit === undefined) return request;
  return withPayload({ offset: Number(offset), limit: Number(limit) })(request);
};

// Requests for the UPI setup, linked accounts, UPI numbers and UPI Lite
export const initiateSdk = get('initiateSdk', API_URLS.initiateUpiSdk, withPayload({ logLevel: '1' }));
export const getSessionToken = get('getSessionToken', API_URLS.upiSessionToken);
export const getBoundAndActivate = post('getBoundAndActivate', API_URLS.bindAndActivate);
export const checkVpaAvailability = ({ count }: { count: number }) =>
  ask('checkVpaAvailability', API_URLS.checkVpaAvailability, {
    queryParams: { override: count !== 0, count },
    validator,
  });
export const getUpiBankList = get('getUpiBankList', API_URLS.upiBankList);
export const getAccountsForLinking = post('getAccountsForLinking', API_URLS.getLinkingAccounts);
export const getLinkAccountToVpa = post('getLinkAccountToVpa', API_URLS.linkToVpa);
export const getSetUpiPin = post('getSetUpiPin', API_URLS.upiSetPin);
export const getAccountDeregisterPayload = post('getAccountDeregisterPayload', API_URLS.upiAccountDeregister);
export const getInternationalPayload = post('getInternationalPayload', API_URLS.upiInternational);
export const getCheckUpiBalancePayload = post('getCheckUpiBalancePayload', API_URLS.upiCheckBalance);
export const getUpiNumberAvailabilityPayload = post(
  'getUpiNumberAvailabilityPayload',
  API_URLS.upiNumberAvailability,
);
export const getUpiNumberCreationPayload = post('getUpiNumberCreationPayload', API_URLS.upiNumberCreation);
export const getUpiLiteTopUpPayload = post('getUpiLiteTopUpPayload', API_URLS.upiLiteTopUp);
export const getWithDrawUpiLitePayload = post('getWithDrawUpiLitePayload', API_URLS.upiLiteTransferOut);

// Requests that open the SDK's own pages
export const getUpiManagement = get('getUpiManagement', API_URLS.upiUiManagement);
export const getAccountManagementPayload = get(
  'getAccountManagementPayload',
  API_URLS.upiUiAccountManagement,
);
export const getUpiUiSendQrPayload = get('getUpiUiSendQrPayload', API_URLS.upiUiQrCode);
export const getUpiUiTransactionHistoryPayload = get(
  'getUpiUiTransactionHistoryPayload',
  API_URLS.upiUiTransactionHistory,
);
export const getScanAndPay = get('getScanAndPay', API_URLS.getScanAndPay, withoutStatusScreen);
export const getUpiUiSendMoneyPayload = get(
  'getUpiUiSendMoneyPayload',
  API_URLS.upiUiSendMoney,
  withoutStatusScreen,
);

// Requests for making payments and listing transactions
export const getIncomingIntent = post('getIncomingIntent', API_URLS.incomingIntent);
export const getIncomingMandate = post(
  'getIncomingMandate',
  API_URLS.incomingIntent,
  withPayload({ showStatusScreen: true }),
);
export const getSendMoney = post('getSendMoney', API_URLS.upiSendMoney);
export const getValidVpaPayload = post('getValidVpaPayload', API_URLS.getValidVpa);
/** Sends only the URL, even if the caller passes an object with more fields. */
export const getUrlSignature = ({ upiIntentUrl }: { upiIntentUrl: string }) =>
  ask('getUrlSignature', API_URLS.upiGenerateUrlSignature, {
    method: 'POST',
    body: { upiIntentUrl },
    validator,
  });
export const getVerifySignedUrl = post('getVerifySignedUrl', API_URLS.upiVerifySignedUrl);
export const getTransactionStatusPayload = post(
  'getTransactionStatusPayload',
  API_URLS.getTransactionStatusPayload,
);
export const getTransactionListPayload = post(
  'getTransactionListPayload',
  API_URLS.getTransactionListPayload,
  withNumericPage,
);

// Requests that list, approve or decline collect requests and mandates
export const getPendingTransactionsPayload = get(
  'getPendingTransactionsPayload',
  API_URLS.upiPendingTransactions,
  withPayload({ limit: 50, offset: 0 }),
);
export const getPendingMandatesPayload = post('getPendingMandatesPayload', API_URLS.upiPendingMandates);
export const getCollectApprovePayload = post('getCollectApprovePayload', API_URLS.upiCollectApprove);
export const getCollectDeclinePayload = post('getCollectDeclinePayload', API_URLS.upiCollectDecline);
export const getCollectMandatePayload = post('getCollectMandatePayload', API_URLS.upiCollectMandate);
export const getBlockSpamPayload = post('getBlockSpamPayload', API_URLS.blockSpamPayload);

// The following requests only report data to the backend. The requests above return data for the SDK.

export interface UpiNumber {
  vpa?: string;
  upiNumber: string;
  upiNumberStatus: string;
}

export const setSimDetails = (body: Body) =>
  ask('setSimDetails', API_URLS.setSimDetails, { method: 'POST', body });

interface SimDetails {
  simData?: readonly { isSelected?: boolean }[];
  isDeviceBound?: boolean;
  isDeviceActivated?: boolean;
}

/** Reports the SIM card that was verified. The report of an iPhone contains no SIM card, because iPhones list none. */
export async function updateSimDetails({ simData, isDeviceBound, isDeviceActivated }: SimDetails) {
  const selected = simData?.find(({ isSelected }) => isSelected);
  if (simData) await setSimDetails({ ...selected, isDeviceBound, isDeviceActivated });
}

export const updateUpiStatus = (body: { status: UpiStatus } | { upiLiteEnabled: boolean }) =>
  ask('updateUpiStatus', API_URLS.updateUpiStatus, { method: 'PUT', body });

export const setLinkedAccounts = (body: { vpaList: { vpa: string; accounts: object[] }[] }) =>
  ask('setLinkedAccounts', API_URLS.setLinkedAccounts, { method: 'POST', body });

/**
 * Sends the customer's UPI numbers to the backend. If the customer has no UPI numbers, logs an error and returns null.
 */
export async function updateUpiNumbers({ upiNumbers }: { upiNumbers?: readonly UpiNumber[] }) {
  if (upiNumbers?.length)
    return ask('updateUpiNumbers', API_URLS.setLinkedUpiNumbers, { method: 'POST', body: { upiNumbers } });
  const error = createQuorvelUPIError('UPINumbers are empty', errorNames.MissingValues);
  EventLogger.errorEvent({ pageName: 'QuorvelUPI', methodName: 'updateUpiNumbers', error });
  return null;
}
