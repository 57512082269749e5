import { required } from '../../../core/errors/basicValidators';
import { booleanAt, objectAt, stringAt, stringsAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { FdApiService } from '../FdApiService';

/** How the customer wants to pay. */
export interface Choice {
  method: string;
  /** The terms are accepted. A top-up has none. */
  isAccepted?: boolean;
}

interface NewOrder {
  txnId: string;
  /** For the checkout. */
  sdkPayload: Record<string, unknown>;
}

/** An order as the backend sees it. */
export interface OrderState {
  /** "SUCCESS", "PENDING", "FAILED", "ABORTED" and "REFUNDED"; "CREATED" where nobody has paid it. */
  status: string;
  txnId: string;
  isOldFlow?: boolean;
  date?: string;
}

export const readPaymentMethods = (): Promise<string[]> =>
  new FdApiService(API_URLS.fdPaymentMethods, {
    validator: (answer) => required(stringsAt('methods', answer), 'methods'),
  }).sendRequest();

/** Makes an order. Undefined where there is nothing to pay: the router knows more. */
export const createOrder = (
  { method, isAccepted = false }: Choice,
  topUpAmount?: number,
): Promise<NewOrder | undefined> =>
  new FdApiService(API_URLS.paymentOrder, {
    queryParams: {
      method: method.toLowerCase(),
      isTopUp: topUpAmount !== undefined,
      ...(topUpAmount === undefined ? { tncAccepted: isAccepted } : { fdAmount: topUpAmount }),
    },
    customHeaders: topUpAmount === undefined ? { tncAccepted: String(isAccepted) } : undefined,
    successResp: [200, 226],
    validator: (answer, { status }) =>
      status === 226
        ? undefined
        : {
            txnId: required(stringAt('txnId', answer), 'txnId'),
            sdkPayload: required(objectAt('sdkPayload', answer), 'sdkPayload'),
          },
  }).sendRequest();

export const readOrder = (txnId: string): Promise<OrderState> =>
  new FdApiService(API_URLS.paymentOrderStatus, {
    queryParams: { txnId },
    validator: (answer) => ({
      status: required(stringAt('status', answer), 'status'),
      txnId: stringAt('txnId', answer) ?? txnId,
      isOldFlow: booleanAt('isOldFlow', answer),
      date: stringAt('date', answer) ?? stringAt('capturedAt', answer),
    }),
  }).sendRequest();
