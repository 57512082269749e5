import { createQuorvelError } from '../../../core/errors/errorFactory';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { errorNames, services } from '../../../core/errors/QuorvelError';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import type { Earlier } from '../../../core/requests/createPending';
import { toast } from '../../../platform/toast';
import { markOrdersOld } from '../../orders/orderLists';
import { Payment } from '../Payment';
import type { CreatedOrder } from './createOrderFormatter';
import type { PageEnd } from './GatewayPage';
import { getStatus, type OrderStatusRecord } from './getStatus';
import { logPayNow } from './logPayNow';
import { isUnpaid, type OpenOrder, openOrders, paidAlready, subjectOf } from './openOrders';
import { createRequestBody, type OrderData, orderServiceOf } from './orderBody';
import {
  FLOW_TYPES,
  type MandateApproval,
  type PaymentCompletionResult,
  type PaymentFlowOptions,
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
  /** The company is asked what became of it. */
  wait(text: string): void;
  /** How far the order is, while the customer waits. */
  tell(record: OrderStatusRecord): void;
  /** Whether the customer still sees any of it. */
  isInFront(): boolean;
  /** What the customer decided, or nothing once the step was left. */
  ask(step: StepName, order: OrderData): Promise<OrderData | undefined>;
  /** What became of an earlier order of the same, or whether its payment is waited for. */
  askBefore(
    isSame: (order: OpenOrder) => boolean,
  ): Promise<Earlier<OpenOrder, OrderStatusRecord> | undefined>;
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

/** The company's word on an order, however its page has ended. `known`: what it has said before. */
async function hearEnd(
  order: OpenOrder,
  stage: PaymentStage,
  known?: OrderStatusRecord,
): Promise<OrderStatusRecord> {
  const { id: orderNo, service, amount: netAmount, since: createdAt } = order;
  stage.wait('Processing Your Payment');
  const last = await openOrders.follow(orderNo, stage.isInFront, stage.tell);
  if (last) return last;
  try {
    // The payment has ended before, or nobody could read it.
    return await getStatus(service, orderNo);
  } catch (error) {
    if (isSessionExpired(error)) throw error;
    return known ?? { status: 'PENDING', stage: 'INITIATE', orderNo, netAmount, createdAt };
  }
}

async function payOrder(order: OrderData, stage: PaymentStage): Promise<PaymentCompletionResult> {
  stage.prepare('Initializing your payment...');
  const subject = subjectOf(order);
  const earlier = await stage.askBefore((each) => each.subject === subject);
  if (earlier?.is === 'made') toast.show(paidAlready(earlier.state, earlier.item), 'long');
  if (earlier) return hearEnd(earlier.item, stage, earlier.state);

  logPayNow(order);
  const placed = await placeOrder(order);
  if (!placed) {
    const data = { description: 'The order got no answer' };
    return { status: paymentStatus.ERROR, errorType: errorType.WEB_LOAD_ERROR, data };
  }
  const { orderNo: id } = placed;
  const service = orderServiceOf(order.service);
  const open = { id, since: Date.now(), service, subject, amount: sharesOf(order).byCard };
  await openOrders.add(open);
  markOrdersOld();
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
 * One payment, from the steps before the order to the company's word on it. It holds all that is its own, so that no
 * other one can be taken for it. Answers nothing when the customer left before there was an order.
 */
export async function runPayment(
  options: PaymentFlowOptions,
  stage: PaymentStage,
): Promise<PaymentCompletionResult | undefined> {
  try {
    check(options);
    // What is missing now nobody adds later.
    if (options.flowType === 'PAYMENT') createRequestBody(options);
    let order: OrderData = { ...options };
    for (const step of options.sequence ?? []) {
      const decided = await stage.ask(step, order);
      if (!decided) return undefined;
      order = { ...order, ...decided };
    }
    return options.flowType === 'SUBSCRIPTION'
      ? await approveMandate(options, stage)
      : await payOrder(order, stage);
  } catch (error) {
    return apiError(error);
  }
}
