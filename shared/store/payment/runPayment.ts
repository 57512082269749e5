import { createQuorvelError } from '../../../core/errors/errorFactory';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { amountAt } from '../../../core/helpers/money';
import { serverTime } from '../../../core/helpers/serverTime';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { IsSame } from '../../../core/requests/createStatusPoller';
import { invalidateOrders } from '../../orders/orderLists';
import { Payment } from '../Payment';
import type { CreatedOrder } from './createOrderFormatter';
import type { PageEnd } from './GatewayPage';
import { getStatus, type OrderStatusRecord } from './getStatus';
import { logPayNow } from './logPayNow';
import { isSameAs, isUnpaid, type OpenOrder, openOrders, subjectOf } from './openOrders';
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

/** What a payment shows on its way. */
export interface PaymentStage {
  /** An order is being made. The step before it stays in sight. */
  prepare(text: string): void;
  /** The backend is asked what became of it. */
  wait(text: string): void;
  /** How far the order is, while the customer waits. */
  tell(record: OrderStatusRecord): void;
  /** Whether the customer still sees any of it. */
  isInFront(): boolean;
  /** What the customer decided, or nothing once the step was left. */
  ask(step: StepName, order: OrderData): Promise<OrderData | undefined>;
  /** Whether the customer goes on, though the same is paid or may be; nothing when the whole overlay went before. */
  mayPay(isSame: IsSame<OpenOrder>): Promise<boolean | undefined>;
  /** The gateway's page, until it ends; nothing when the whole overlay went before. */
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

/** The backend's word on an order, however its page has ended. */
async function hearEnd(order: OpenOrder, stage: PaymentStage): Promise<OrderStatusRecord> {
  const { id: orderNo, service, amount: netAmount, since: createdAt } = order;
  stage.wait('Processing Your Payment');
  const last = await openOrders.follow(orderNo, stage.isInFront, stage.tell);
  if (last) return last;
  try {
    // The payment has ended before, or nobody could read it.
    return await getStatus(service, orderNo);
  } catch (error) {
    if (isSessionExpired(error)) throw error;
    return { status: 'PENDING', stage: 'INITIATE', orderNo, netAmount, createdAt };
  }
}

/** Returns nothing where nothing is ordered: an earlier order is in the way, or something else is to be paid by now. */
async function payOrder(
  asked: OrderData,
  refetch: Purchase['refetch'],
  stage: PaymentStage,
): Promise<PaymentCompletionResult | undefined> {
  stage.prepare('Initializing your payment...');
  if (!(await stage.mayPay(isSameAs(asked)))) return undefined;
  const newest = refetch ? await refetch() : {};
  if (!newest) return undefined;

  const order = { ...asked, ...newest };
  logPayNow(order);
  const placed = await placeOrder(order);
  if (!placed) {
    const data = { description: 'The order got no answer' };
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
  // An earlier press has made it, and only now is it known: the customer decides as about any other.
  if (placed.isEarlier) return payOrder(asked, refetch, stage);

  const end = 'page' in placed ? await stage.visit(placed) : undefined;
  if (typeof end === 'object')
    sendErrorToFirebase(`Error in the payment page of an order: ${end.code ?? ''} ${end.description}`);
  const last = await hearEnd(open, stage);
  // Before "Cancel" the customer may have paid in another app.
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
 * One payment, from the steps before the order to the backend's word on it. It holds all that is its own, so that no
 * other one can be taken for it. Returns nothing when there is no new order: the customer has left, or doesn't pay again.
 */
export async function runPayment(
  options: PaymentFlowOptions,
  stage: PaymentStage,
): Promise<PaymentCompletionResult | undefined> {
  try {
    check(options);
    if (options.flowType === 'SUBSCRIPTION') return await approveMandate(options, stage);
    // What is missing now nobody adds later.
    createRequestBody(options);
    const { sequence = [], refetch } = options;
    let order: OrderData = { ...options };
    for (const step of sequence) {
      const decided = await stage.ask(step, order);
      if (!decided) return undefined;
      order = { ...order, ...decided };
    }
    const result = await payOrder(order, refetch, stage);
    // The step stands there as before, to be confirmed once more.
    if (!result && sequence.length > 0) return await runPayment(options, stage);
    return result;
  } catch (error) {
    return apiError(error);
  }
}
