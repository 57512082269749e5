import { required } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { objectAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService, type Validator } from '../../../core/requests/APIService';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { settings } from '../../../core/settings';
import { os } from '../../../platform/os';
import { upiSdk } from '../../../platform/upiSdk';
import type { SdkStart } from '../../paymentSdk/SdkStarts';
import type { SdkRequest } from '../../paymentSdk/sdkMessages';
import { startSdk } from '../../paymentSdk/startSdk';
import { paymentMethods } from '../autoPay/AutoPayMethodConfig';
import type { MandateChoice } from '../autoPay/Mandate';
import { type PaymentState, paymentStateOf } from './paymentStateOf';

/** A payment that the backend has prepared and nobody has made yet. */
interface PreparedPayment {
  txnId: string;
  sdkPayload: SdkRequest;
}

/** A payment as the backend sees it. */
export interface Repayment {
  state: PaymentState;
  amount?: number;
  currency?: string;
  paymentMode?: string;
  additionalData?: { repaymentType?: string };
}

/** The SDK draws its pages in the app's own type. */
const merchantFonts = {
  bold: { name: 'Manrope-Bold', path: 'assets/fonts/Manrope-Bold.ttf' },
  regular: { name: 'Manrope-Regular', path: 'assets/fonts/Manrope-Regular.ttf' },
  semiBold: { name: 'Manrope-Semibold', path: 'assets/fonts/Manrope-Semibold.ttf' },
};

const post = <Answer>(url: string, body: object, validator: Validator<Answer>): Promise<Answer> =>
  new APIService(url, { method: 'POST', body, validator }).sendRequest();

const sdkPayloadOf = (answer: unknown): SdkRequest => required(objectAt('sdkPayload', answer), 'sdkPayload');

const paymentOf = (answer: unknown): PreparedPayment => ({
  txnId: required(stringAt('txnId', answer), 'txnId'),
  sdkPayload: sdkPayloadOf(answer),
});

const repaymentOf = (answer: unknown): Repayment => ({
  state: paymentStateOf(required(stringAt('response.state', answer), 'state')),
  amount: amountAt('response.amount', answer),
  currency: stringAt('response.currency', answer),
  paymentMode: stringAt('response.paymentMode', answer),
  additionalData: { repaymentType: stringAt('response.additionalData.repaymentType', answer) },
});

/** Whether the SDK runs now. What keeps it from starting is recorded; the next try begins anew. */
async function start(
  purpose: SdkStart['purpose'],
  url: string,
  body: object,
  name: string,
): Promise<boolean> {
  const request = async () => {
    const sdkPayload = await post(url, body, sdkPayloadOf);
    const { payload } = sdkPayload;
    return payload ? { ...sdkPayload, payload: { ...payload, merchantFonts } } : sdkPayload;
  };
  try {
    await startSdk({ purpose, request });
    return true;
  } catch (error) {
    if (!isSessionExpired(error)) sendErrorToFirebase(`Error in ${name} in JusPayHelper ${error}`);
    return false;
  }
}

const loadAssets = (service: string, betaAssets: boolean): void =>
  upiSdk.preFetch(JSON.stringify({ payload: { clientId: 'quorvel' }, service, betaAssets }));

/** The amount goes out as the caller has it: what somebody typed stays a text. */
const prepare = (amount: number | string, repaymentType?: string | null): Promise<PreparedPayment> =>
  post(
    API_URLS.jusPayProcessPayment,
    {
      platform: os.name,
      amount,
      ...(repaymentType && { additionalData: { channel: 'APP', repaymentType } }),
    },
    paymentOf,
  );

/**
 * The company's part in every payment of a bill: the requests for the payment SDK, and what became of a payment. A
 * request that fails rejects; only an expired session has told the customer already.
 */
export const JusPayHelper = {
  /** The SDK's pages then open at once. Nobody hears whether it worked. */
  preFetch: () => loadAssets('in.juspay.hyperpay', settings.baseUrl === settings.developmentUrl),
  preFetchAutoPay: () => loadAssets('in.juspay.ec', true),

  initiate: () => start('PAYMENT', API_URLS.jusPayInitSdk, { platform: os.name }, 'initiate'),
  initiateAutoPay: () =>
    start(
      'AUTO_PAY',
      API_URLS.autoPayInitiate,
      { realId: GLOBAL_DATA.cardHolderToken, platform: os.name },
      'initiateAutoPay',
    ),

  /** An ordinary payment unless the caller says otherwise; null says nothing of its type. */
  process: (amount: number | string, repaymentType: string | null = 'NORMAL_REP') =>
    prepare(amount, repaymentType),
  /** The same for a card that is moved to another one: without a type where none is named. */
  migrationProcess: prepare,

  confirm: (txnId: string, sdkStatus: string | null) =>
    post(API_URLS.jusPayConfirmPayment, { sdkStatus, txnId }, repaymentOf),

  /** The request with which the SDK forgets the customer's saved cards. */
  cardDelete: () => post(API_URLS.jusPayCardDeleteSdk, { platform: os.name }, sdkPayloadOf),

  /**
   * Prepares a mandate and settles its day and kind with the backend. Only then is there a request for the SDK: with
   * an earlier one, another amount would be debited than the customer chose.
   */
  async processAutoPay({ method, debitType, debitDay }: MandateChoice): Promise<SdkRequest> {
    const url = method === paymentMethods.UPI ? API_URLS.autoPayUPI : API_URLS.autoPayProcess;
    const body = { realId: GLOBAL_DATA.cardHolderToken, platform: os.name };
    const sdkPayload = await post(url, body, sdkPayloadOf);
    const orderId = required(stringAt('payload.orderId', sdkPayload), 'orderId');
    await post(API_URLS.autoPayCnfmAutoDebitDetails, { debitType, orderId, debitDay }, () => undefined);
    return sdkPayload;
  },
};
