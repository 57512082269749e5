import { keysAsValues } from '../../core/helpers/keysAsValues';

// What passes between the app and the payment SDK, and the names of its values.

/** Made by the backend; the app hands it on. */
export interface SdkRequest {
  requestId?: string;
  service?: string;
  payload?: { action?: string; [field: string]: unknown };
  [field: string]: unknown;
}

/** Flags of the SDK may come as texts. */
export const isTrue = (flag: unknown): boolean => flag === true || flag === 'true';

/** A bank account as the SDK reports it. */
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
  /** The UPI ID, such as "asha@qv". */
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
  /** "initiate_result", "process_result", "log_stream" and what the card-bill payment sends. */
  event?: string;
  requestId?: string;
  error?: boolean;
  errorCode?: string;
  errorMessage?: string;
  payload?: SdkPayload;
  [field: string]: unknown;
}

/** Null for a text that is no event. */
export function readSdkEvent(text: string): SdkEvent | null {
  try {
    const event = JSON.parse(text);
    return typeof event === 'object' ? event : null;
  } catch {
    return null;
  }
}

export const sdkEnums = Object.freeze({
  /** The SDK's own pages. */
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
  /** How far this phone is with UPI. */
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
