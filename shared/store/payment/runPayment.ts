import { createQuorvelError } from '../../../core/errors/errorFactory';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { amountAt } from '../../../core/helpers/money';
import { serverTime } from '../../../core/helpers/serverTime';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { invalidateOrders } from '../../orders/orderLists';
import { Payment } from '../Payment';
import type { CreatedOrder } from './createOrderFormatter';
import { forgetAskedOrders } from './fetchSameOrders';
import type { PageEnd } from './GatewayPage';
import { getStatus, type OrderStatusRecord } from './getStatus';
import { logPayNow } from './logPayNow';
import { isUnpaid, meaningOf, type OpenOrder, openOrders, subjectOf } from './openOrders';
import { createRequestBody, type OrderData, orderServiceOf } from './orderBody';
import {
  FLOW_TYPES,
  type MandateApproval,
  type PaymentCompletionResult,
  type PaymentFlowOptions,
  type Purchase,
  type StepName,
} from './PaymentFlow';
import { placeOrder } from './placeOrder';
import { Subscriptions } from './Subscriptions';
import { sharesOf } from './sharesOf';
import { steps } from './steps';

/** Functions that a payment calls to show pages and to get the customer's choices. */
export interface PaymentStage {
  /** Shows a loading text while an order is being created. The checkout page stays visible. */
  prepare(text: string): void;
  /** Shows a loader while the payment's result is fetched. */
  wait(text: string): void;
  /** Updates the loader's text when the order's status changes. */
  tell(record: OrderStatusRecord): void;
  /** Returns true if the page that started the payment is visible. */
  isInFront(): boolean;
  /** Shows a checkout page. Returns the customer's choices, or undefined if the customer left the page. */
  ask(step: StepName, order: OrderData): Promise<OrderData | undefined>;
  /**
   * Asks for confirmation if a similar order is paid or pending. Returns undefined if the page closes before the
   * customer decides. `agreed` contains the orders that the customer has agreed to repeat since they pressed Pay.
   */
  mayPay(order: OrderData, agreed: Map<string, boolean>): Promise<boolean | undefined>;
  /**
   * Shows the payment gateway's page and returns its result. Returns undefined if the app closes the page before there
   * is a result.
   */
  visit(order: CreatedOrder): Promise<PageEnd | undefined>;
}

const { paymentStatus, errorType } = Payment;

const fault = (message: string) => createQuorvelError(message, services.InAppPayment, errorNames.Misc);

function check({ flowType, sequence }: PaymentFlowOptions): void {
  if (!flowType) throw fault('flowType not provided');
  if (!Object.hasOwn(FLOW_TYPES, flowType)) throw fault(`invalid flowType -> ${flowType} provided`);
  if (sequence === undefined) return;
  if (!Array.isArray(sequence)) throw fault('Invalid Sequence');
  for (const step of sequence)
    if (!Object.hasOwn(steps, step)) throw fault(`Invalid sequenceType -> ${step} provided`);
}

function apiError(error: unknown): PaymentCompletionResult {
  const { message: errorMessage, name: errorCode } =
    error instanceof Error ? error : new Error(String(error));
  return { status: paymentStatus.ERROR, errorType: errorType.API_ERROR, data: { errorMessage, errorCode } };
}

/**
 * Returns the final status of an order from the backend. The result that the payment gateway's page has returned
 * doesn't matter.
 */
async function getFinalStatus(order: OpenOrder, stage: PaymentStage): Promise<OrderStatusRecord> {
  const { id: orderNo, service, amount: netAmount, since: createdAt } = order;
  stage.wait('Processing Your Payment');
  const last = await openOrders.follow(orderNo, stage.isInFront, stage.tell);
  if (last) return last;
  try {
    // Fetches the status directly, because `openOrders` no longer contains the payment or couldn't load its status.
    return await getStatus(service, orderNo);
  } catch (error) {
    if (isSessionExpired(error)) throw error;
    return { status: 'PENDING', stage: 'INITIATE', orderNo, netAmount, createdAt };
  }
}

/**
 * Creates an order and pays it. Returns undefined if no order is created: the customer doesn't want to pay twice, or
 * `refetch` has cancelled the order.
 */
async function payOrder(
  asked: OrderData,
  refetch: Purchase['refetch'],
  stage: PaymentStage,
  agreed = new Map<string, boolean>(),
): Promise<PaymentCompletionResult | undefined> {
  stage.prepare('Initializing your payment...');
  if (!(await stage.mayPay(asked, agreed))) return undefined;
  const newest = refetch ? await refetch() : {};
  if (!newest) return undefined;

  const order = { ...asked, ...newest };
  logPayNow(order);
  const placed = await placeOrder(order);
  if (!placed) {
    const data = { description: 'No response to the order' };
    return { status: paymentStatus.ERROR, errorType: errorType.WEB_LOAD_ERROR, data };
  }
  const open: OpenOrder = {
    id: placed.orderNo,
    since: ('createdAt' in placed && placed.createdAt) || serverTime(),
    service: orderServiceOf(order.service),
    subject: subjectOf(order),
    amount: sharesOf(order).byCard,
    price: amountAt('amount', order),
  };
  await openOrders.add(open);
  invalidateOrders();
  // If an earlier press on Pay has already created this order, the payment restarts, because `mayPay` must first ask
  // the customer about the order.
  if (placed.isEarlier) return payOrder(asked, refetch, stage, agreed);

  const end = 'page' in placed ? await stage.visit(placed) : undefined;
  if (typeof end === 'object')
    sendErrorToFirebase(`Error in the payment page of an order: ${end.code ?? ''} ${end.description}`);
  const last = await getFinalStatus(open, stage);
  // If the new order isn't complete, the customer may press Pay again, and the app must still ask about the earlier
  // orders.
  if (meaningOf(last) === 'bought') forgetAskedOrders(agreed.keys());
  // Returns "CANCEL" only if the order is unpaid, because the customer may have paid in another app before pressing
  // "Cancel".
  return end === 'cancel' && isUnpaid(last) ? { status: paymentStatus.CANCEL } : last;
}

async function approveMandate(
  { reqBody }: MandateApproval,
  stage: PaymentStage,
): Promise<PaymentCompletionResult> {
  logPayNow({});
  stage.prepare('Processing\nplease wait..');
  const end = await stage.visit(await Subscriptions.mandateOptIn(reqBody));
  stage.wait('Processing.. Please Wait..');
  const result = await Subscriptions.getMandateStatus(reqBody);
  return end === 'cancel' && result.status === 'PENDING' ? { status: paymentStatus.CANCEL } : result;
}

/**
 * Runs a payment from the checkout pages to the final status. Returns undefined if the customer leaves the checkout or
 * doesn't want to pay twice.
 */
export async function runPayment(
  options: PaymentFlowOptions,
  stage: PaymentStage,
): Promise<PaymentCompletionResult | undefined> {
  try {
    check(options);
    if (options.flowType === 'SUBSCRIPTION') return await approveMandate(options, stage);
    // Validates the order before the checkout opens, because the checkout pages don't add missing fields. The returned
    // request body isn't needed yet.
    createRequestBody(options);
    const { sequence = [], refetch } = options;
    let order: OrderData = { ...options };
    for (const step of sequence) {
      const decided = await stage.ask(step, order);
      if (!decided) return undefined;
      order = { ...order, ...decided };
    }
    const result = await payOrder(order, refetch, stage);
    // Opens the checkout again if no order was created, for example because the customer didn't want to pay twice.
    if (!result && sequence.length > 0) return await runPayment(options, stage);
    return result;
  } catch (error) {
    return apiError(error);
  }
}
