import { keysAsValues } from '../../core/helpers/keysAsValues';

/** Request to the SDK. The backend creates the request, and the app only passes it on. */
export interface SdkRequest {
  requestId?: string;
  service?: string;
  payload?: { action?: string; [field: string]: unknown };
  [field: string]: unknown;
}

/** Returns true for `true` and "true", because the SDK sends some booleans as text. */
export const isTrue = (flag: unknown): boolean => flag === true || flag === 'true';

export interface UpiAccount {
  bankName?: string;
  bankCode?: string;
  ifsc?: string;
  type?: string;
  isPrimary?: boolean | string;
  maskedAccountNumber?: string;
  referenceId?: string;
  mpinSet?: boolean | string;
  [field: string]: unknown;
}

export interface VpaAccount {
  /** UPI ID, for example "asha@qv". */
  vpa: string;
  account: UpiAccount;
}

export interface SdkPayload {
  action?: string;
  status?: string;
  errorCode?: string;
  vpaAccounts?: VpaAccount[];
  [field: string]: unknown;
}

export interface SdkEvent {
  /** Name of the event: "initiate_result", "process_result", "log_stream" or an event of the card bill payment. */
  event?: string;
  requestId?: string;
  error?: boolean;
  errorCode?: string;
  errorMessage?: string;
  payload?: SdkPayload;
  [field: string]: unknown;
}

/** Parses an event of the SDK. Returns null if the text isn't an event. */
export function readSdkEvent(text: string): SdkEvent | null {
  try {
    const event = JSON.parse(text);
    return typeof event === 'object' ? event : null;
  } catch {
    return null;
  }
}

export const sdkEnums = Object.freeze({
  /** Names of the SDK's own pages. */
  uiState: keysAsValues(
    'management',
    'upiUiScanPay',
    'incomingIntent',
    'upiUiTransactionHistory',
    'upiUiSendMoney',
    'upiUiQrCode',
  ),
  uiStateAction: keysAsValues(
    'SUCCESS',
    'BACKPRESS',
    'FAILURE',
    'Successful',
    'Failed',
    'Create_Mandate_Failure',
    'Create_Mandate_Success',
  ),
  /**
   * State of UPI on this phone. "NOPERMISSION": phone permissions are missing. "FRESH": UPI isn't set up. "BOUND": the
   * SIM card is verified. "LINKED": bank accounts are linked. "FAILURE": the SDK couldn't determine the state.
   */
  sessionTokenState: keysAsValues('NOPERMISSION', 'FRESH', 'BOUND', 'LINKED', 'FAILURE'),
  errorCodes: Object.freeze({
    NO_PERMISSIONS: 'JP_018',
    FAILURE: 'JP_012',
    BIND_DEVICE_LIMIT_EXCEEDED: 'BIND_DEVICE_LIMIT_EXCEEDED',
  }),
  PENDING_REQUEST_TYPES: keysAsValues('TRANSACTION', 'MANDATE'),
  PENDING_MANDATE_LIST_TYPES: keysAsValues('PENDING', 'ONGOING', 'COMPLETED', 'PAUSED', 'INACTIVE', 'ALL'),
  PAYMENT_TYPES: keysAsValues('INTENT', 'MANDATE_INTENT', 'COLLECT', 'MANDATE_COLLECT'),
  COLLECT_ACTIONS: keysAsValues('APPROVE', 'DECLINE', 'APPROVE_MANDATE', 'DECLINE_MANDATE'),
  NPCI_RESPONSE_CODE: Object.freeze({
    SUCCESS: '00',
    PENDING: '01',
    UPI_NUMBER_UNAVAILABLE: 'MM17',
    UPI_NUMBER_PORT: 'MM18',
    DECLINE: 'ZA',
    EXPIRED: 'U69',
  }),
  BLOCK_TYPES: keysAsValues('BLOCK', 'SPAM'),
  UPI_NUMBER_TYPES: keysAsValues('MOBILE_NUMBER', 'RANDOM'),
  UPI_NUMBER_COMMANDS: keysAsValues('PORT', 'CHECK'),
  UPI_NUMBER_STATUS: keysAsValues('ACTIVE', 'INACTIVE', 'DEREGISTER', 'PENDING', 'NEW', 'FAILED'),
  UPI_LITE_STATUS: keysAsValues('ACTIVE', 'INACTIVE', 'DISABLED', 'WITHDRAW'),
  EVENT_KEY: 'QuorvelUPI',
});

export type SessionTokenState = keyof typeof sdkEnums.sessionTokenState;
