import { needed } from '../../../core/errors/basicValidators';
import { flagAt, recordAt, textAt, textsAt } from '../../../core/helpers/lookups';
import { createRecord } from '../../../core/records/createRecord';
import { API_URLS } from '../../../core/requests/API_URLS';
import { FdApiService } from '../FdApiService';

/** The applicant's first deposit, or more money for that of a card holder. */
export type DepositKind = 'firstDeposit' | 'topUp';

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

/** An order as the company sees it. */
export interface OrderState {
  /** "SUCCESS", "PENDING", "FAILED", "ABORTED" and "REFUNDED"; another one where nobody has paid it. */
  status: string;
  txnId: string;
  isOldFlow?: boolean;
  date?: string;
}

/** Nobody knows yet what becomes of it. One that only the company told of has no id. */
export interface UnsettledOrder {
  txnId?: string;
  amount?: number;
  /** The customer knows where to send the money, and may have sent it. */
  isTransfer?: boolean;
}

/** The last one of each kind: whoever pays while it stands here might pay twice. */
export const unsettledOrders = createRecord(
  (): Record<DepositKind, UnsettledOrder | null> => ({ firstDeposit: null, topUp: null }),
);

export const readPaymentMethods = (): Promise<string[]> =>
  new FdApiService(API_URLS.fdPaymentMethods, {
    validator: (answer) => needed(textsAt('methods', answer), 'methods'),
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
            txnId: needed(textAt('txnId', answer), 'txnId'),
            sdkPayload: needed(recordAt('sdkPayload', answer), 'sdkPayload'),
          },
  }).sendRequest();

export const readOrder = (txnId: string): Promise<OrderState> =>
  new FdApiService(API_URLS.paymentOrderStatus, {
    queryParams: { txnId },
    validator: (answer) => ({
      status: needed(textAt('status', answer), 'status'),
      txnId: textAt('txnId', answer) ?? txnId,
      isOldFlow: flagAt('isOldFlow', answer),
      date: textAt('date', answer) ?? textAt('capturedAt', answer),
    }),
  }).sendRequest();
