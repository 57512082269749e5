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

/** How a UPI payment ended, for the page that tells it. */
export interface PaymentResult {
  status: 'SUCCESS' | 'FAIL' | 'PENDING';
  /** Why it failed, or what is still open, in words for the customer. */
  reason?: string;
  /** When it was made, as the SDK writes it. */
  time?: string;
  action?: string;
  amount?: string;
  payeeName?: string;
  customerVpa?: string;
  gatewayTransactionId?: string;
  gatewayResponseCode?: string;
  gatewayResponseMessage?: string;
  /** Of one that is pending: its place among the open payments, which hear the end. */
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

/** An answer to a status query holds its codes in a record of their own. */
const read = (payload: unknown): Partial<PaymentResult> =>
  Object.fromEntries(
    fields.flatMap((field) => {
      // The SDK may write it as a number.
      const valueAt = field === 'amount' ? idAt : stringAt;
      const value = valueAt(`transactionStatus.${field}`, payload) ?? valueAt(field, payload);
      return value ? [[field, value]] : [];
    }),
  );

/**
 * Judges the SDK's answer to a payment. The bank's code decides, whatever else is missing. Without one the money may
 * have gone: the payment is pending until the SDK says more of it.
 */
export function handlePaymentStatus(answer: SdkEvent, known: Partial<PaymentResult> = {}): PaymentResult {
  const found = read(answer.payload);
  const code = found.gatewayResponseCode;
  // A later answer may lack the amount and the payee, and names another action.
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

/** The SDK's own pages may tell the end in a word alone. */
function endInWords(payload: SdkPayload = {}): Pick<PaymentResult, 'status' | 'reason'> {
  if (done.includes(payload.status)) return { status: SUCCESS };
  if (!failed.includes(payload.status)) return { status: PENDING };
  return { status: FAIL, reason: 'Something went wrong! Please retry or try after sometime.' };
}

/** Brings a payment to the SDK. One that the customer left, or that the SDK never made, rejects. */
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
  /** Aborted by a page that is left before the SDK's own page opens. */
  signal?: AbortSignal;
  run?: typeof pay;
  /** Whether the SDK's failure says that nothing was paid. */
  isRefusal?: (error: unknown) => boolean;
}

/** The same, but it rejects only where nothing was paid: once the SDK had it, an end that nobody can tell is no failure. */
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

/** The SDK never had the request, or may not work on this phone. */
const wasNeverMade = (error: unknown) =>
  wasNotSent(error) || stringAt('data.errorCode', error) === sdkEnums.errorCodes.NO_PERMISSIONS;

/** On the SDK's own pages the customer says whom and how much. What fails there in plain words does so before. */
const payOnPage = (prepared: Promise<SdkRequest>, signal?: AbortSignal) =>
  payOnce(prepared, { signal, isRefusal: (error) => !isUnclear(error) });
export const getUiSendMoney = (signal?: AbortSignal) =>
  payOnPage(requests.getUpiUiSendMoneyPayload(), signal);
export const getUiScanAndPay = (signal?: AbortSignal) => payOnPage(requests.getScanAndPay(), signal);

const UNKNOWN_MANDATE =
  'Your Autopay reply is not confirmed yet. Please check with the merchant before you approve it again.';

/** The SDK shows the mandate, asks for the answer and tells how it ended. */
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
  /** The link came signed: the signature must hold before anything is paid. */
  verifySign?: boolean;
  /** The link as it came, which is what was signed. */
  signedUrl?: string;
}

/** Pays a link from the chosen account. */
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
  // The SDK's page asks which of the two.
  APPROVE_MANDATE: requests.getCollectMandatePayload,
  DECLINE_MANDATE: requests.getCollectMandatePayload,
};

/** Answers somebody's request for money, or for a mandate. */
export async function collectMoney(
  { action, ...body }: Record<string, unknown> & { action?: unknown },
  signal?: AbortSignal,
): Promise<PaymentResult> {
  if (typeof action !== 'string' || !Object.hasOwn(builders, action))
    throw createQuorvelUPIError(`Unknown action -> ${action} provided`, errorNames.UnknownValue);
  return payOnce(builders[action as CollectAction](body), { signal });
}

type PaymentType = keyof typeof PAYMENT_TYPES;
// What each takes is the business of the one who builds the request.
const payments: Readonly<
  Record<PaymentType, (request: never, signal?: AbortSignal) => Promise<PaymentResult>>
> = {
  INTENT: startIntentPayment,
  MANDATE_INTENT: getIntentMandate,
  COLLECT: collectMoney,
  MANDATE_COLLECT: collectMoney,
};

/** Runs every kind of UPI payment that starts in the app. */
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
