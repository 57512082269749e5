import { useEffect, useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { useReturnToApp } from '../../../core/helpers/useReturnToApp';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { usePayOnce } from '../../../shared/payOnce/usePayOnce';
import { findTransfer } from '../transfer/transferRequests';
import { type Choice, createOrder, type OrderState } from './orders';
import { outcomeOf } from './outcomes';
import { passCheckout } from './passCheckout';
import {
  type DepositKind,
  type DepositPayment,
  type EarlierPayment,
  lastWordOn,
  logOrder,
  pendingDeposits,
} from './pendingDeposits';

/** What a page says became of a payment. */
export interface DepositOutcome {
  status: string;
  txnId?: string;
  /** Of that payment, which may be another one than the page asks for. */
  amount?: number;
}

interface PageParams {
  status?: string;
  txnId?: string;
  newFDAmount?: number;
}

const outcomeIn = ({ status, txnId, newFDAmount }: PageParams = {}): DepositOutcome | null =>
  status && status !== 'CREATE' ? { status, txnId, amount: newFDAmount } : null;

type Lead = () => void;

interface Options {
  kind: DepositKind;
  /** Rupees, as the page shows them. */
  amount: number | null;
  /** Those of the page. Unless they say "CREATE", they tell what became of a payment before it. */
  params: PageParams | undefined;
  /** A payment of which only the company knows. */
  askCompany?: () => Promise<EarlierPayment | undefined>;
  /** How to leave the page once the deposit is paid, unless the page itself says it. */
  leadFrom?: (order: OrderState) => Lead | undefined;
  /** The company asks for another amount than the page shows. */
  onOtherAmount: () => void;
}

export const isTransfer = ({ method }: Choice) => method.toLowerCase() === 'smartcollect';

/** Pays a deposit, once. Whatever the checkout says, only the company's word counts. */
export function useDepositPayment(options: Options) {
  const { kind, amount, params, askCompany, leadFrom, onOtherAmount } = options;
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const [outcome, setOutcome] = useState(() => outcomeIn(params));
  const opened = useRef(params);
  useEffect(() => {
    // Other pages lead back here, to pay again.
    if (params !== opened.current) setOutcome(outcomeIn(params));
    opened.current = params;
  }, [params]);

  const isOwn = (payment: DepositPayment) => payment.kind === kind;
  const open = pendingDeposits.use(isOwn);
  const last = open.at(-1);
  const known = last && { status: 'PENDING', txnId: last.id, amount: last.amount };
  const unclear = outcome && outcomeOf(outcome.status).isGood === null ? outcome : null;
  /** The order of which the customer can hear more. After a new start only the phone knows which one is pending. */
  const asked = unclear?.txnId ? unclear : known;

  /** The phone's own orders, and what only the company knows. One that was paid counts most. */
  async function findEarlier(isSame: typeof isOwn): Promise<EarlierPayment | undefined> {
    const own = await pendingDeposits.check(isSame);
    if (own?.is === 'made') return own;
    const others = await Promise.all([askCompany?.(), findTransfer(kind)]);
    return others.find((each) => each?.is === 'made') ?? own ?? others.find((each) => each !== undefined);
  }
  const { askBefore, question } = usePayOnce({ check: findEarlier });
  /** While the customer is asked something, the page stands behind the question. */
  const isWorking = isBusy && !question;

  function fail(error: unknown): void {
    if (isSessionExpired(error)) return;
    sendErrorToFirebase(`Error in getting fd payment order, ${error}`);
    if (navigation.isFocused()) toast.show('Error in Service', 'long');
  }

  /** Says what became of a payment, here or on the page that the answer leads to. */
  function show(order: OrderState, paid: number | undefined): Lead | undefined {
    const { status, txnId } = order;
    if (status === 'PENDING') logOrder(order, kind);
    const lead = status === 'SUCCESS' ? leadFrom?.(order) : undefined;
    if (lead) return lead;
    const isSaidHere = status !== 'CREATED' && status !== 'REFUNDED';
    setOutcome(isSaidHere ? { status, txnId, amount: paid } : null);
    if (status !== 'REFUNDED') return undefined;
    return () => navigation.navigate('LiteFDStatus', { status: 'REFUND_IN_PROGRESS', orderId: txnId });
  }

  // While another one is paid, or its outcome stands here, this one's end is told beside it.
  pendingDeposits.useEnd(
    (payment) => isOwn(payment) && !isWorking && (outcome?.txnId || payment.id) === payment.id,
    (order, payment) => {
      question?.answer(false);
      show(order, payment.amount)?.();
    },
  );

  const wordOn = (txnId: string) => lastWordOn(txnId, navigation.isFocused);

  async function pay(choice: Choice): Promise<Lead | undefined> {
    if (isTransfer(choice))
      return () => navigation.navigate('BankTransfer', amount === null ? undefined : { amount });
    const sum = amount ?? 0;
    const order = await createOrder(choice, kind === 'topUp' ? sum : undefined);
    if (!order) return () => navigation.navigate('StatusScreen');
    const { txnId, sdkPayload } = order;
    const { callback_url: _, ...payload } = sdkPayload;
    if (typeof payload.amount === 'number' && payload.amount !== sum * 100) {
      toast.show('The amount has changed. Please look at it again.', 'long');
      onOtherAmount();
      return undefined;
    }
    await pendingDeposits.add({ id: txnId, since: Date.now(), kind, amount: sum });
    // Nobody is asked for money on top of another page.
    if (!navigation.isFocused()) {
      pendingDeposits.drop(txnId);
      return undefined;
    }
    await passCheckout(payload);
    return show(await wordOn(txnId), sum);
  }

  /** Tells what has ended elsewhere, and what has come in another way: from the bank's own app, say. */
  function lookAgain(): void {
    const ended = unclear?.txnId && open.every(({ id }) => id !== unclear.txnId) ? unclear.txnId : undefined;
    const isClear = outcome && !unclear;
    if (!navigation.isFocused() || isClear || (!ended && !askCompany)) return;
    run(async () => {
      try {
        if (ended) return show(await wordOn(ended), unclear?.amount);
        const earlier = await askCompany?.();
        if (earlier?.is === 'made') return show(earlier.state, earlier.item.amount);
      } catch {
        // A customer who pays asks again.
      }
    });
  }
  useFocusEffect(lookAgain);
  useReturnToApp(lookAgain);

  return {
    isBusy: isWorking,
    outcome: unclear ? (asked ?? unclear) : outcome,
    /** Null: the customer chooses how to pay. */
    setOutcome,
    /** For `PayAgainDialog`. */
    question,
    /** An order of which nobody knows yet how it ends. */
    hasOpen: known !== undefined,

    choose: (choice: Choice) =>
      run(async () => {
        analytics.event('Action_ContinueFdPayment', {
          method: choice.method,
          ...(kind === 'topUp' && { flow: 'fd_topup' }),
        });
        try {
          const earlier = await askBefore(isOwn);
          if (!earlier) return await pay(choice);
          const { id, amount: paid, isTransfer: isOnItsWay } = earlier.item;
          if (earlier.is === 'made') return show(earlier.state, paid);
          if (isOnItsWay) return () => navigation.navigate('BankTransferTransactionDetails');
          const pending = { status: 'PENDING', txnId: id, amount: paid };
          // The payment may have ended while the question stood there.
          setOutcome((now) => (now === outcome ? pending : now));
        } catch (error) {
          fail(error);
        }
      }),

    /** Says what became of the last payment, and begins none. */
    check: () =>
      run(async () => {
        if (!asked?.txnId) return;
        try {
          const order = await wordOn(asked.txnId);
          if (order.status === 'PENDING') toast.show('Your bank hasn’t confirmed it yet', 'long');
          if (order.status === 'CREATED' && open.every(({ id }) => id === asked.txnId))
            toast.show(
              'We don’t know of a payment yet. If you have paid, there is no need to pay again.',
              'long',
            );
          return show(order, asked.amount);
        } catch (error) {
          fail(error);
        }
      }),
  };
}
