import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { booleanAt, stringAt } from '../../../core/helpers/lookups';
import { sleep } from '../../../core/helpers/sleep';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { RetryAbleApiService } from '../../../core/requests/RetryAbleApiService';

/** Flags that tell new customers, card holders and invited family members apart. */
interface CustomerFlags {
  existing?: boolean | null;
  eligible?: boolean | null;
  scoreUser?: boolean | null;
  family?: boolean | null;
}

export interface BindingAnswer extends CustomerFlags {
  status?: string;
  /** Undefined if the mobile number belongs to a new customer. */
  customerNo?: string;
  attemptAllowed?: boolean;
  attemptInfo?: string;
}

/**
 * Text and recipient of the SMS that verifies the SIM card. Both are empty if the backend doesn't allow another
 * attempt. The app must send `message` unchanged.
 */
export interface BindingDetails extends BindingAnswer {
  handlerNo: string;
  message: string;
  requestId: string;
  messageId: string;
}

export interface StatusResult {
  status?: string;
  screenData: BindingAnswer;
}

export type DeviceDetails = Record<string, string>;

const POLL_DELAY_MS = 5000;
/** Polling stops after this number of failed requests in a row. */
const MAX_FAILED_REQUESTS = 4;

interface StatusQuestion {
  mobile: string;
  requestId?: string;
  deviceInfo: DeviceDetails;
}

const toAnswer = (data: unknown): BindingAnswer => ({
  existing: booleanAt('existing', data),
  eligible: booleanAt('eligible', data),
  scoreUser: booleanAt('scoreUser', data),
  family: booleanAt('family', data),
  status: stringAt('status', data),
  customerNo: stringAt('customerNo', data),
  attemptAllowed: booleanAt('attemptAllowed', data),
  attemptInfo: stringAt('attemptInfo', data),
});

const toDetails = (data: unknown): BindingDetails => ({
  ...toAnswer(data),
  handlerNo: stringAt('handlerNo', data) ?? '',
  message: stringAt('message', data) ?? '',
  requestId: stringAt('requestId', data) ?? '',
  messageId: stringAt('messageId', data) ?? '',
});

/** Starts a SIM verification. The response contains the SMS that the phone must send. */
export const requestDetails = (body: {
  mobileNo: string;
  deviceType: string;
  deviceName: string;
  deviceInfo: DeviceDetails;
}) =>
  new APIService(API_URLS.simBindingDetails, {
    method: 'POST',
    isOpen: true,
    body,
    successResp: [200, 406, 428],
    validator: (data, { status }) => ({ status, answer: toDetails(data) }),
  }).sendRequest();

const askStatus = (body: StatusQuestion, onAnswer: (answer: BindingAnswer) => Promise<boolean>) =>
  new RetryAbleApiService<StatusResult>(API_URLS.simBindingValidationStatus, {
    method: 'POST',
    isOpen: true,
    body,
    successResp: [200, 406, 417],
    validator(data, { status }) {
      const screenData = toAnswer(data);
      if (status === 406) return { status: 'FAILED', screenData };
      if (status === 417) return { status: 'PHONENUMBERMISMATCH', screenData };
      return { status: screenData.status, screenData };
    },
    availableRetryCount: Number.POSITIVE_INFINITY,
    retryDelay: POLL_DELAY_MS,
    checkCanRetry: async ({ status, screenData }) => (await onAnswer(screenData)) && status === 'PENDING',
  }).sendRequest();

/**
 * Polls the status of a SIM verification until it is final. `onAnswer` receives each response and returns false to stop
 * polling. Failed requests are repeated, because the SMS is already sent and the customer has only a few attempts.
 */
export async function pollStatus(
  body: StatusQuestion,
  onAnswer: (answer: BindingAnswer) => Promise<boolean>,
): Promise<StatusResult> {
  let unanswered = 0;
  for (;;) {
    try {
      return await askStatus(body, (answer) => {
        unanswered = 0;
        return onAnswer(answer);
      });
    } catch (error) {
      unanswered += 1;
      if (httpStatusOf(error) !== undefined || unanswered === MAX_FAILED_REQUESTS) throw error;
      await sleep(POLL_DELAY_MS);
    }
  }
}

/** Reports to the backend that the customer has left the app during the SIM verification. */
export const reportToggle = (body: { mobile: string; requestId: string }) =>
  new APIService(API_URLS.simBindingToggle, {
    method: 'POST',
    isOpen: true,
    body: { ...body, toggleFound: true },
  }).sendRequest();
