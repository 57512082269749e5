import { createQuorvelUPIError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { idAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import {
  isTrue,
  type SdkEvent,
  type SdkPayload,
  sdkEnums,
  type UpiAccount,
} from '../../paymentSdk/sdkMessages';
import { markPinSet, updateAccounts } from './linkedAccounts';
import { askSdk, failureOf, runOnSdk } from './runOnSdk';
import { upiSession } from './sessionToken';
import { uiStates, upiNumberAvailabilityActionTypes } from './upiEnums';
import * as requests from './upiRequests';

// Functions that send a request to the SDK and return the part of the response that their callers need.

const needed = <T>(value: T | undefined, name: string): T => {
  if (value !== undefined) return value;
  throw createQuorvelUPIError(`No ${name} in the SDK's answer`, errorNames.ValidatorFailed);
};
const statusOf = ({ status }: SdkPayload) => ({ status });

// Functions for UPI numbers

const { SUCCESS, UPI_NUMBER_PORT, UPI_NUMBER_UNAVAILABLE } = sdkEnums.NPCI_RESPONSE_CODE;
const { AVAILABLE, PORT, DELINK, ALREADY_ACTIVE } = upiNumberAvailabilityActionTypes;

interface UpiNumberCheck {
  upiNumber: string;
  command: keyof typeof sdkEnums.UPI_NUMBER_COMMANDS;
  vpa: string;
}

/** Checks if a UPI number is free, belongs to another app, or belongs to one of the customer's own UPI IDs. */
export const checkUpiNumberAvailability = (check: UpiNumberCheck) =>
  askSdk(requests.getUpiNumberAvailabilityPayload({ ...check }), (event) => {
    const { payload = {} } = event;
    const { upiNumber } = check;
    const existingVpa = stringAt('existingVpa', payload);
    const code = payload.gatewayResponseCode;
    if (code === SUCCESS) return { action: AVAILABLE, upiNumber, existingVpa };
    if (code === UPI_NUMBER_PORT) return { action: PORT, upiNumber, existingVpa };
    if (code === UPI_NUMBER_UNAVAILABLE && existingVpa)
      return { action: existingVpa === check.vpa ? ALREADY_ACTIVE : DELINK, upiNumber, existingVpa };
    throw failureOf({ ...event, error: true });
  });

export const initUpiNumberCreation = (body: { upiNumber: string; vpa: string; existingVpa?: string }) =>
  runOnSdk(requests.getUpiNumberCreationPayload(body), statusOf);

// Functions for accounts

interface Discovery {
  bank: string | null;
  accountType?: string;
  aadhaarConsent?: 'true';
  filterAlreadyLinked?: boolean;
}

/** Fetches the customer's accounts at a bank, even if they aren't linked to UPI yet. */
export const getUpiLinkedAccounts = (body: Discovery) =>
  runOnSdk(requests.getAccountsForLinking({ ...body }), (payload) => ({
    uiState: uiStates.ACCOUNT_LIST,
    // This cast is safe, because all fields of `UpiAccount` are optional.
    otherAccounts: needed(objectsAt('accounts', payload), 'accounts') as UpiAccount[],
  }));

/** Links an account to the customer's UPI ID. Returns all accounts of the UPI ID, including the new account. */
export async function initAccountLinking(body: { accountReferenceId: string; customerVpa: string }) {
  const { event, ...linked } = await runOnSdk(requests.getLinkAccountToVpa(body), (payload, event) => ({
    event,
    accounts: needed(objectsAt('vpaAccounts.accounts', payload), 'accounts') as UpiAccount[],
    vpa: stringAt('vpaAccounts.vpa', payload) ?? body.customerVpa,
  }));
  upiSession.invalidate();
  // If this report to the backend fails, the account is still linked. The next visit to UPI reports the account again.
  await updateAccounts(event).catch(() => {});
  return linked;
}

export const checkUpiAccountBalance = (body: { accountReferenceId: string }) =>
  runOnSdk(requests.getCheckUpiBalancePayload(body), (payload) => ({
    // A missing balance is an error, not ₹ 0.
    balance: needed(idAt('balance', payload), 'balance'),
  }));

export interface PinSetBody {
  accountReferenceId: string;
  customerVpa: string;
  /**
   * Last six digits of the debit card's number, sent with `expiry`. If the customer verifies the account by Aadhaar,
   * `aadhaarNo` is sent instead, with the first six digits of the Aadhaar number.
   */
  card?: string;
  expiry?: string;
  aadhaarNo?: string;
  aadhaarConsent?: 'true';
  getCardDetailsInCL?: false;
}

/**
 * Sets the UPI PIN of an account. If this fails, `data.gatewayResponseMessage` of the error contains the bank's
 * message.
 */
export const setUPIPin = (body: PinSetBody) =>
  runOnSdk(requests.getSetUpiPin({ ...body }), (payload, event) => {
    const { gatewayResponseCode: code, status } = payload;
    if (code ? code !== SUCCESS : status !== 'SUCCESS') throw failureOf({ ...event, error: true });
    upiSession.invalidate();
    markPinSet(body.accountReferenceId);
  });

// Collect requests and mandates that wait for the customer's approval. `getPendingTransactions` and
// `getPendingMandates` reject if there are none.

export type PendingRequest = Record<string, unknown>;

const requestsIn = (payload: unknown): PendingRequest[] => {
  const [found] = ['', 'transactions', 'mandates'].flatMap((path) =>
    [objectsAt(path, payload) ?? []].filter((list) => list.length > 0),
  );
  if (!found)
    throw createQuorvelUPIError(
      'The response contains no collect request or mandate',
      errorNames.MissingValues,
    );
  return found;
};

export const getPendingTransactions = () => runOnSdk(requests.getPendingTransactionsPayload(), requestsIn);
export const getPendingMandates = (body: {
  status: keyof typeof sdkEnums.PENDING_MANDATE_LIST_TYPES;
  offset?: string;
  limit?: string;
}) => runOnSdk(requests.getPendingMandatesPayload(body), requestsIn);

// Functions for the payment history and for payees

export const getTransactionList = (body: Record<string, unknown>) =>
  runOnSdk(requests.getTransactionListPayload(body), (payload) =>
    needed(objectsAt('transactions', payload), 'transactions'),
  );

/**
 * Fetches the status of a payment. Returns the whole response, even for a failed payment, because the response code
 * contains the status.
 */
export const getTransactionStatus = (body: Record<string, unknown>): Promise<SdkEvent> =>
  askSdk(requests.getTransactionStatusPayload(body), (event) => {
    const failure = failureOf(event);
    if (failure && !stringAt('gatewayResponseCode', event.payload)) throw failure;
    return event;
  });

export const getValidVpa = (body: { customerVpa: string }) =>
  runOnSdk(
    requests.getValidVpaPayload(body),
    (payload): SdkPayload & Record<'isCustomerVpaValid' | 'isMerchant', boolean> => ({
      ...payload,
      isCustomerVpaValid: isTrue(payload.isCustomerVpaValid),
      isMerchant: isTrue(payload.isMerchant),
    }),
  );

/** Blocks a payee, reports the payee as spam, or both. */
export const blockVpa = async (record: BlockRecord) =>
  runOnSdk(requests.getBlockSpamPayload(getRequestBodyForBlock(record)), (payload) => ({
    status: payload.status,
    reason: stringAt('reason', payload),
  }));

interface BlockRecord {
  payeeVpa: string;
  upiRequestId: string;
  types: readonly string[];
}

export function getRequestBodyForBlock({ types, ...body }: BlockRecord) {
  const isKnown = types?.length > 0 && types.every((type) => Object.hasOwn(sdkEnums.BLOCK_TYPES, type));
  if (!isKnown) {
    const message = `Invalid blockType -> false | ${types?.join(', ')} in blockVpa`;
    throw createQuorvelUPIError(message, errorNames.UnknownValue);
  }
  return { ...body, shouldBlock: types.includes('BLOCK'), shouldSpam: types.includes('SPAM') };
}

// Functions that open the SDK's own pages, except the payment pages in `payments.ts`

/**
 * Opens the SDK's page for managing UPI and returns the whole response. `payload.status` is "Exit" if the customer
 * deregistered from UPI on this page.
 */
export const getUpiManagementUI = () => askSdk(requests.getUpiManagement(), (event) => event);
export const getUpiUiTransactionHistory = () =>
  askSdk(requests.getUpiUiTransactionHistoryPayload(), (event) => event);
export const getUiUpiQrCode = () => askSdk(requests.getUpiUiSendQrPayload(), (event) => event);
export const getUiAccountManagement = () => askSdk(requests.getAccountManagementPayload(), (event) => event);
