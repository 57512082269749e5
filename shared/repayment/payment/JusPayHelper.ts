import { required } from '../../../core/errors/basicValidators';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { objectAt, stringAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService, type Validator } from '../../../core/requests/APIService';
import { throwIfRefused } from '../../../core/requests/isRefusal';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { settings } from '../../../core/settings';
import { os } from '../../../platform/os';
import { upiSdk } from '../../../platform/upiSdk';
import { type PaymentState, paymentStateOf } from '../../cardBill/paymentStateOf';
import type { SdkStart } from '../../paymentSdk/SdkStarts';
import type { SdkRequest } from '../../paymentSdk/sdkMessages';
import { startSdk } from '../../paymentSdk/startSdk';
import { paymentMethods } from '../autoPay/AutoPayMethodConfig';
import type { MandateChoice } from '../autoPay/Mandate';

/** Payment that was created in the backend and that the customer still has to make in the SDK. */
interface PreparedPayment {
  txnId: string;
  sdkPayload: SdkRequest;
}

export interface Repayment {
  state: PaymentState;
  amount?: number;
  currency?: string;
  paymentMode?: string;
  additionalData?: { repaymentType?: string };
}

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

/** Starts the payment SDK. Returns false if this fails. The next call then tries again. */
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

/** Creates a payment in the backend. `amount` is sent unchanged, as a string if the customer has typed it. */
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
 * Functions for paying the card's bill with the payment SDK. If a function rejects, the caller must show the error,
 * unless the session has expired.
 */
export const JusPayHelper = {
  /** Preloads the pages of the payment SDK, so that they open faster. Errors are ignored. */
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

  /** Creates a payment. If `repaymentType` is null, the payment is sent without a type. */
  process: (amount: number | string, repaymentType: string | null = 'NORMAL_REP') =>
    prepare(amount, repaymentType),
  /**
   * Creates a payment that the customer must make before they can migrate to another card. Unlike `process`, sends no
   * payment type by default.
   */
  migrationProcess: prepare,

  confirm: (txnId: string, sdkStatus: string | null) =>
    post(API_URLS.jusPayConfirmPayment, { sdkStatus, txnId }, repaymentOf),

  /** Returns the request with which the SDK deletes the customer's saved cards. */
  cardDelete: () => post(API_URLS.jusPayCardDeleteSdk, { platform: os.name }, sdkPayloadOf),

  /**
   * Creates an AutoPay mandate and sends the selected amount and day to the backend. Rejects if the backend refuses
   * them, because the bank would otherwise debit a different amount.
   */
  async processAutoPay({ method, debitType, debitDay }: MandateChoice): Promise<SdkRequest> {
    const url = method === paymentMethods.UPI ? API_URLS.autoPayUPI : API_URLS.autoPayProcess;
    const body = { realId: GLOBAL_DATA.cardHolderToken, platform: os.name };
    const sdkPayload = await post(url, body, sdkPayloadOf);
    const orderId = required(stringAt('payload.orderId', sdkPayload), 'orderId');
    await post(API_URLS.autoPayCnfmAutoDebitDetails, { debitType, orderId, debitDay }, throwIfRefused);
    return sdkPayload;
  },
};
