import { useEffect, useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { textAt } from '../../../core/helpers/lookups';
import { sleep } from '../../../core/helpers/sleep';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { duringSession } from '../../../core/session/duringSession';
import { analytics } from '../../../platform/analytics';
import { gatewayCheckout } from '../../../platform/gatewayCheckout';
import { toast } from '../../../platform/toast';
import { deposits } from '../../../shared/fd/deposits';
import {
  type Choice,
  createOrder,
  type DepositKind,
  type OrderState,
  readOrder,
  type UnsettledOrder,
  unsettledOrders,
} from './orders';
import { outcomeOf } from './outcomes';

/** What a page says became of a payment. */
export interface Outcome {
  status: string;
  txnId?: string;
  /** Of that payment, where it isn't the one on the page. */
  amount?: number;
}

const outcomeIn = (params: Partial<Outcome> | undefined): Outcome | null =>
  params?.status && params.status !== 'CREATE' ? { status: params.status, txnId: params.txnId } : null;

type Lead = () => void;

interface Options {
  kind: DepositKind;
  /** Rupees, as the page shows them. */
  amount: number | null;
  /** Those of the page. Unless they say "CREATE", they tell what became of a payment before it. */
  params: Partial<Outcome> | undefined;
  /** Whether an order that only the company knows is paid, or a transfer has come in. */
  askWithoutOrder?: () => Promise<OrderState>;
  /** Takes note of the deposit; answers how to leave the page, unless the page itself says it. */
  onPaid: (order: OrderState) => Lead | undefined;
  /** The company asks for another amount than the page shows. */
  onOtherAmount: () => void;
}

const AGAIN_AFTER_MS = 5000;
const MOST_TIMES_AGAIN = 3;

export const isTransfer = ({ method }: Choice) => method.toLowerCase() === 'smartcollect';
const isOver = ({ status }: OrderState) => ['SUCCESS', 'FAILED', 'ABORTED', 'REFUNDED'].includes(status);
/** Money has moved. */
const isPaid = ({ status }: OrderState) => status === 'SUCCESS' || status === 'REFUNDED';

/**
 * Pays a deposit, once: while nobody knows what became of the last order, the company is asked about it before anything
 * else begins. Whatever the checkout says, only the company's word counts.
 */
export function useDepositPayment({ kind, amount, params, askWithoutOrder, onPaid, onOtherAmount }: Options) {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const [outcome, setOutcome] = useState(() => outcomeIn(params));
  /** Chosen while an earlier payment may be under way. */
  const [doubtful, setDoubtful] = useState<Choice | null>(null);
  const timesAgain = useRef(0);
  const opened = useRef(params);
  useEffect(() => {
    // Other pages lead back here, to pay again.
    if (params !== opened.current) setOutcome(outcomeIn(params));
    opened.current = params;
  }, [params]);
  const flow = kind === 'topUp' ? { flow: 'fd_topup' } : {};

  function fail(error: unknown, what: string): void {
    if (isSessionExpired(error)) return;
    sendErrorToFirebase(`Error in ${what}, ${error}`);
    toast.show('Error in Service', 'long');
  }

  function end(order: OrderState): Lead | undefined {
    const { status, txnId } = order;
    const paid = unsettledOrders[kind]?.amount;
    analytics.event('Data_FdPaymentStatus', { status, ...flow });
    if (isOver(order)) unsettledOrders[kind] = null;
    if (isPaid(order)) deposits.markOld();
    if (!navigation.isFocused()) toast.show(outcomeOf(status).title, 'long');
    if (status === 'REFUNDED')
      return () => navigation.navigate('LiteFDStatus', { status: 'REFUND_IN_PROGRESS', orderId: txnId });
    const lead = status === 'SUCCESS' ? onPaid(order) : undefined;
    if (!lead) setOutcome({ status, txnId, amount: paid });
    return lead;
  }

  async function follow(txnId: string): Promise<Lead | undefined> {
    let order = await readOrder(txnId);
    while (order.status === 'PENDING' && timesAgain.current < MOST_TIMES_AGAIN) {
      timesAgain.current += 1;
      await duringSession(sleep(AGAIN_AFTER_MS));
      order = await readOrder(txnId);
    }
    if (order.status === 'PENDING' || isOver(order)) return end(order);
    throw new Error(`The order is ${order.status}`);
  }

  async function pay(choice: Choice): Promise<Lead | undefined> {
    if (isTransfer(choice)) {
      if (askWithoutOrder) unsettledOrders[kind] ??= { isTransfer: true };
      return () => navigation.navigate('BankTransfer', amount === null ? undefined : { amount });
    }
    try {
      const order = await createOrder(choice, kind === 'topUp' ? (amount ?? 0) : undefined);
      if (!order) return () => navigation.navigate('StatusScreen');
      const { callback_url: _, ...payload } = order.sdkPayload;
      if (typeof payload.amount === 'number' && payload.amount !== (amount ?? 0) * 100) {
        toast.show('The amount has changed. Please look at it again.', 'long');
        onOtherAmount();
        return undefined;
      }
      unsettledOrders[kind] = { txnId: order.txnId, amount: amount ?? undefined };
      return (await passCheckout(payload)) ? await follow(order.txnId) : undefined;
    } catch (error) {
      fail(error, 'getting fd payment order');
      return undefined;
    }
  }

  /** What became of the last order; undefined where the company doesn't say. */
  const askEarlier = async ({ txnId }: UnsettledOrder): Promise<OrderState | undefined> => {
    try {
      return txnId ? await readOrder(txnId) : await askWithoutOrder?.();
    } catch (error) {
      fail(error, 'getting fd payment order');
      return undefined;
    }
  };

  return {
    isBusy,
    outcome,
    /** Null: the customer chooses how to pay. */
    setOutcome,

    choose: (choice: Choice) =>
      run(async () => {
        analytics.event('Action_ContinueFdPayment', { method: choice.method, ...flow });
        const earlier = unsettledOrders[kind];
        if (!earlier) return pay(choice);
        const order = await askEarlier(earlier);
        if (!order) return;
        if (isPaid(order)) return end(order);
        if (order.status === 'PENDING') return setDoubtful(choice);
        unsettledOrders[kind] = null;
        return pay(choice);
      }),

    /** Says what became of the last payment, and begins none. */
    check: () =>
      run(async () => {
        const earlier = unsettledOrders[kind];
        const order = earlier && (await askEarlier(earlier));
        if (!order) return;
        if (order.status === 'PENDING') toast.show('Your bank hasn’t confirmed it yet', 'long');
        if (order.status === 'PENDING' || isOver(order)) return end(order);
        unsettledOrders[kind] = null;
        toast.show('Nothing was paid. You can pay now.', 'long');
        setOutcome(null);
      }),

    doubt: {
      isOpen: doubtful !== null,
      wait() {
        setDoubtful(null);
        setOutcome({ status: 'PENDING', ...unsettledOrders[kind] });
      },
      payAnew() {
        setDoubtful(null);
        if (doubtful) run(() => pay(doubtful));
      },
    },
  };
}

/** Whether the customer got through to the end of it. */
async function passCheckout(payload: Record<string, unknown>): Promise<boolean> {
  try {
    await duringSession(gatewayCheckout.open(payload));
    return true;
  } catch (failure) {
    const description = textAt('description', failure);
    if (description) sendErrorToFirebase(`RazorPay SDK in FD, ${description}`);
    return false;
  }
}
