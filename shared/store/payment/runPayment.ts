import { createQuorvelError } from '../../../core/errors/errorFactory';
import { errorNames, QuorvelError, services } from '../../../core/errors/QuorvelError';
import { isRefusal } from '../../../core/requests/isRefusal';
import { renew } from '../../../core/requests/renew';
import { emiReadings } from '../../emi/emiReadings';
import { markOrdersOld } from '../../orders/orderLists';
import { billReadings } from '../../repayment/billReadings';
import { markPointsOld } from '../../rewards/points/summaries';
import { Subscriptions } from '../../subscriptions/mandates/optIn/Subscriptions';
import { Payment } from '../Payment';
import { createOrder } from './createOrder';
import type { CreatedOrder } from './createOrderFormatter';
import type { PageEnd } from './GatewayPage';
import { getStatus, type OrderStatusRecord } from './getStatus';
import { logPayNow } from './logPayNow';
import { createRequestBody, type OrderData, orderServiceOf } from './orderBody';
import {
  FLOW_TYPES,
  type MandateApproval,
  type PaymentCompletionResult,
  type PaymentFlowOptions,
  type StepName,
} from './PaymentFlow';
import { sharesOf } from './sharesOf';
import { steps } from './steps';

/** What a payment shows on its way. */
export interface PaymentStage {
  wait(text: string): void;
  /** How far the order is, while the customer waits. */
  tell(record: OrderStatusRecord): void;
  /** What the customer decided, or nothing once the step was left. */
  ask(step: StepName, order: OrderData): Promise<OrderData | undefined>;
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

const nobodyKnows = (description: string, code?: number): PaymentCompletionResult => ({
  status: paymentStatus.ERROR,
  errorType: errorType.WEB_LOAD_ERROR,
  data: { code, description },
});

/** Shows the gateway's page, and asks what became of it where that can't be read from its end. */
async function visit(
  order: CreatedOrder,
  stage: PaymentStage,
  askForOutcome: () => Promise<PaymentCompletionResult>,
): Promise<PaymentCompletionResult | undefined> {
  const end = await stage.visit(order);
  if (typeof end === 'object') return nobodyKnows(end.description, end.code);
  if (end === 'cancel') return { status: paymentStatus.CANCEL };
  return end && end !== 'left' ? askForOutcome() : undefined;
}

async function payOrder(order: OrderData, stage: PaymentStage): Promise<PaymentCompletionResult | undefined> {
  stage.wait('Initializing your payment...');
  const service = orderServiceOf(order.service);
  const body = createRequestBody(order);
  const createdAt = Date.now();
  let created: CreatedOrder;
  try {
    created = await createOrder(body);
  } catch (error) {
    const isRefused =
      isRefusal(error) || (error instanceof QuorvelError && error.name === errorNames.VelocityDeclined);
    const isWithPoints = sharesOf(order).points > 0;
    // Money moves on the gateway's page, but points do as soon as the order is there.
    return isWithPoints && !isRefused ? nobodyKnows('The order got no answer') : apiError(error);
  }
  const { orderNo } = created;
  return visit(created, stage, async () => {
    stage.wait('Processing Your Payment');
    const last = await getStatus(service, orderNo, stage.tell);
    const netAmount = sharesOf(order).byCard;
    return last ?? { status: 'PENDING', stage: 'INITIATE', orderNo, netAmount, createdAt };
  });
}

async function approveMandate(
  { reqBody }: MandateApproval,
  stage: PaymentStage,
): Promise<PaymentCompletionResult | undefined> {
  stage.wait('Processing\nplease wait..');
  return visit(await Subscriptions.mandateOptIn(reqBody), stage, () => {
    stage.wait('Processing.. Please Wait..');
    return Subscriptions.getMandateStatus(reqBody.mandateId);
  });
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
    logPayNow(order);
    try {
      return options.flowType === 'SUBSCRIPTION'
        ? await approveMandate(options, stage)
        : await payOrder(order, stage);
    } finally {
      // However it ended, money, EMIs and points may have moved. Who has left the payment may look at them already.
      renew([...billReadings, ...emiReadings]);
      markPointsOld();
      markOrdersOld();
    }
  } catch (error) {
    return apiError(error);
  }
}
