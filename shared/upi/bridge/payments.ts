import { catchAndThrowQuorvelUPI } from '../../../core/errors/catchAndThrow';
import { createQuorvelUPIError } from '../../../core/errors/errorFactory';
import { errorNames } from '../../../core/errors/QuorvelError';
import { idAt, stringAt } from '../../../core/helpers/lookups';
import { wasNotSent } from '../../paymentSdk/SdkRequests';
import { type SdkEvent, type SdkPayload, type SdkRequest, sdkEnums } from '../../paymentSdk/sdkMessages';
import { Payment } from '../../store/Payment';
import { initUpiSdk } from './initUpiSdk';
import { askSdk, failureOf, hasLeftSdk, isUnclear } from './runOnSdk';
import * as requests from './upiRequests';

const { SUCCESS, FAIL, PENDING } = Payment.paymentStatus;
const { NPCI_RESPONSE_CODE, PAYMENT_TYPES, COLLECT_ACTIONS } = sdkEnums;

/** Result of a UPI payment, for the payment status page. */
export interface PaymentResult {
  status: 'SUCCESS' | 'FAIL' | 'PENDING';
  /** Reason for a failed or pending payment, as a text for the customer. */
  reason?: string;
  /** Time of the payment, in the SDK's format. */
  time?: string;
  action?: string;
  amount?: string;
  payeeName?: string;
  customerVpa?: string;
  gatewayTransactionId?: string;
  gatewayResponseCode?: string;
  gatewayResponseMessage?: string;
  /** Id of the payment in `openPayments` while the payment is pending. */
  openId?: string;
}

const fields = [
  'gatewayTransactionId',
  'gatewayResponseMessage',
  'gatewayResponseCode',
  'action',
  'amount',
  'payeeName',
  'customerVpa',
] as const;

/** Reads the payment's fields from a response. Responses to a status query have them in `transactionStatus`. */
const read = (payload: unknown): Partial<PaymentResult> =>
  Object.fromEntries(
    fields.flatMap((field) => {
      // The SDK may return the amount as a number.
      const valueAt = field === 'amount' ? idAt : stringAt;
      const value = valueAt(`transactionStatus.${field}`, payload) ?? valueAt(field, payload);
      return value ? [[field, value]] : [];
    }),
  );

/**
 * Returns the result of a payment from the SDK's response. The bank's response code determines the result. If the
 * response contains a transaction id but no code, the payment is pending, because the money may have been debited.
 */
export function handlePaymentStatus(answer: SdkEvent, known: Partial<PaymentResult> = {}): PaymentResult {
  const found = read(answer.payload);
  const code = found.gatewayResponseCode;
  // Keeps the known amount, payee and action, because the response to a status query may lack them or contain a
  // different action.
  const result = { ...known, ...found, ...(known.action && { action: known.action }) };
  const { gatewayTransactionId, gatewayResponseMessage: reason } = result;

  const isDeclined = code === NPCI_RESPONSE_CODE.DECLINE && result.action === 'upiDeclineCollect';
  if (code === NPCI_RESPONSE_CODE.SUCCESS || isDeclined)
    return { ...result, status: SUCCESS, time: stringAt('transactionTimestamp', answer.payload) };
  if (code && code !== NPCI_RESPONSE_CODE.PENDING) return { ...result, status: FAIL, reason };
  if (code || gatewayTransactionId) return { ...result, status: PENDING };
  return { ...result, ...endInWords(answer.payload) };
}

const { uiStateAction } = sdkEnums;
const done: readonly unknown[] = [
  uiStateAction.SUCCESS,
  uiStateAction.Successful,
  uiStateAction.Create_Mandate_Success,
];
const failed: readonly unknown[] = [
  uiStateAction.FAILURE,
  uiStateAction.Failed,
  uiStateAction.Create_Mandate_Failure,
];

/**
 * Returns the payment result that belongs to the SDK's `status` field. The SDK's own pages may return only this field
 * and no response code.
 */
function endInWords(payload: SdkPayload = {}): Pick<PaymentResult, 'status' | 'reason'> {
  if (done.includes(payload.status)) return { status: SUCCESS };
  if (!failed.includes(payload.status)) return { status: PENDING };
  return { status: FAIL, reason: 'Something went wrong! Please retry or try after some time.' };
}

/** Sends a payment to the SDK. Rejects if the customer left the SDK's page or if the SDK didn't make the payment. */
const pay = (prepared: Promise<SdkRequest>, signal?: AbortSignal): Promise<PaymentResult> =>
  askSdk(
    prepared,
    (event) => {
      const failure = failureOf(event);
      const { gatewayResponseCode, gatewayTransactionId } = read(event.payload);
      if (failure && !gatewayResponseCode && !gatewayTransactionId) throw failure;
      return handlePaymentStatus(event);
    },
    { isPayment: true, signal },
  );

interface PayOptions {
  /** Cancels the payment if the customer leaves the page before the SDK's page opens. */
  signal?: AbortSignal;
  run?: typeof pay;
  /** Returns true if the error proves that nothing was paid. */
  isRefusal?: (error: unknown) => boolean;
}

/**
 * Like `pay`, but rejects only if nothing was paid. If the SDK has received the request but the result is unknown,
 * returns a pending payment.
 */
async function payOnce(
  prepared: Promise<SdkRequest>,
  { signal, run = pay, isRefusal = wasNeverMade }: PayOptions = {},
): Promise<PaymentResult> {
  await Promise.all([prepared, initUpiSdk()]);
  return run(prepared, signal).catch((error) => {
    if (hasLeftSdk(error) || isRefusal(error)) throw error;
    return { status: PENDING };
  });
}

/**
 * Returns true if the error shows that nothing was paid: either the SDK never received the request, or it lacks
 * permissions on this phone.
 */
const wasNeverMade = (error: unknown) =>
  wasNotSent(error) || stringAt('data.errorCode', error) === sdkEnums.errorCodes.NO_PERMISSIONS;

/**
 * Pays on the SDK's own page, where the customer enters the payee and the amount. If this page returns an error,
 * nothing was paid, unless `isUnclear` returns true for the error.
 */
const payOnPage = (prepared: Promise<SdkRequest>, signal?: AbortSignal) =>
  payOnce(prepared, { signal, isRefusal: (error) => !isUnclear(error) });
export const getUiSendMoney = (signal?: AbortSignal) =>
  payOnPage(requests.getUpiUiSendMoneyPayload(), signal);
export const getUiScanAndPay = (signal?: AbortSignal) => payOnPage(requests.getScanAndPay(), signal);

const UNKNOWN_MANDATE =
  'Your reply to the Autopay request is not confirmed yet. Before you approve again, please ask the merchant if Autopay is active.';

/** Opens the SDK's page where the customer approves or declines a mandate, and returns the result. */
export async function getIntentMandate(
  body: { intentData: string },
  signal?: AbortSignal,
): Promise<PaymentResult> {
  const answerOnPage: typeof pay = (prepared) =>
    askSdk(
      prepared,
      (event) => {
        const failure = failureOf(event);
        if (failure) throw failure;
        return { ...read(event.payload), ...endInWords(event.payload), action: 'incomingMandate' };
      },
      { isPayment: true, signal },
    );
  const result = await payOnce(requests.getIncomingMandate(body), { signal, run: answerOnPage });
  return result.action ? result : { ...result, reason: UNKNOWN_MANDATE };
}

interface IntentPayment {
  upiIntentUrl: string;
  accountReferenceId?: string;
  customerVpa?: string;
  payType?: string;
  /** True if the link is signed. The payment only starts if the signature is valid. */
  verifySign?: boolean;
  /**
   * Payment link as the app received it. The signature is only valid for this link, because `upiIntentUrl` may contain
   * another amount.
   */
  signedUrl?: string;
}

/** Pays a UPI link from the selected account. Verifies the link's signature first if `verifySign` is true. */
export async function startIntentPayment(
  { signedUrl, ...request }: IntentPayment,
  signal?: AbortSignal,
): Promise<PaymentResult> {
  if (request.verifySign) {
    const body = { upiIntentUrl: signedUrl ?? request.upiIntentUrl };
    await askSdk(requests.getVerifySignedUrl(body), (event) => {
      const failure = failureOf(event);
      if (failure) throw failure;
    });
  }
  return payOnce(requests.getSendMoney(request), { signal });
}

type CollectAction = keyof typeof COLLECT_ACTIONS;
const builders: Readonly<Record<CollectAction, typeof requests.getSendMoney>> = {
  APPROVE: requests.getCollectApprovePayload,
  DECLINE: requests.getCollectDeclinePayload,
  // Approving and declining a mandate open the same page of the SDK, where the customer makes the final choice.
  APPROVE_MANDATE: requests.getCollectMandatePayload,
  DECLINE_MANDATE: requests.getCollectMandatePayload,
};

/** Approves or declines a collect request or a mandate. */
export async function collectMoney(
  { action, ...body }: Record<string, unknown> & { action?: unknown },
  signal?: AbortSignal,
): Promise<PaymentResult> {
  if (typeof action !== 'string' || !Object.hasOwn(builders, action))
    throw createQuorvelUPIError(`Unknown action -> ${action} provided`, errorNames.UnknownValue);
  return payOnce(builders[action as CollectAction](body), { signal });
}

type PaymentType = keyof typeof PAYMENT_TYPES;
// Functions that make a payment, by payment type. Their parameter has the type `never`, because each payment type needs
// a different request. Callers must pass the request that fits the payment type.
const payments: Readonly<
  Record<PaymentType, (request: never, signal?: AbortSignal) => Promise<PaymentResult>>
> = {
  INTENT: startIntentPayment,
  MANDATE_INTENT: getIntentMandate,
  COLLECT: collectMoney,
  MANDATE_COLLECT: collectMoney,
};

export async function startPaymentProcess(
  request: object,
  paymentType: string = PAYMENT_TYPES.INTENT,
  signal?: AbortSignal,
): Promise<PaymentResult> {
  try {
    if (!Object.hasOwn(payments, paymentType)) {
      const message = `Unknown paymentType -> ${paymentType} for startPaymentProcess`;
      throw createQuorvelUPIError(message, errorNames.UnknownValue);
    }
    return await payments[paymentType as PaymentType](request as never, signal);
  } catch (error) {
    throw catchAndThrowQuorvelUPI(error, 'startPaymentProcess');
  }
}
