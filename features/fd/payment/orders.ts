import { required } from '../../../core/errors/basicValidators';
import { booleanAt, objectAt, stringAt, stringsAt } from '../../../core/helpers/lookups';
import { API_URLS } from '../../../core/requests/API_URLS';
import { FdApiService } from '../FdApiService';

export interface Choice {
  method: string;
  /** True if the customer has accepted the terms of the FD. Undefined for a top-up, which has no terms. */
  isAccepted?: boolean;
}

interface NewOrder {
  txnId: string;
  /** Parameters for opening the checkout. */
  sdkPayload: Record<string, unknown>;
}

export interface OrderState {
  /** "SUCCESS", "PENDING", "FAILED", "ABORTED", "REFUNDED", or "CREATED" if the customer hasn't paid yet. */
  status: string;
  txnId: string;
  isOldFlow?: boolean;
  date?: string;
}

export const readPaymentMethods = (): Promise<string[]> =>
  new FdApiService(API_URLS.fdPaymentMethods, {
    validator: (answer) => required(stringsAt('methods', answer), 'methods'),
  }).sendRequest();

/** Creates an order for an FD payment. Returns undefined if the customer has nothing to pay. */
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
