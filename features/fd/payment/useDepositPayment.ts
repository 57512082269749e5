import { useEffect, useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { serverTime } from '../../../core/helpers/serverTime';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { analytics } from '../../../platform/analytics';
import { toast } from '../../../platform/toast';
import { type Choice, createOrder, type OrderState } from './orders';
import { outcomeOf } from './outcomes';
import { passCheckout } from './passCheckout';
import { type DepositPayment, lastWordOn, logOrder, pendingDeposits } from './pendingDeposits';
import { type Deposit, useMayPayDeposit } from './useMayPayDeposit';
import { priceOf, useOtherAmount } from './useOtherAmount';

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

interface Options extends Deposit {
  /** Those of the page. Unless they say "CREATE", they tell what became of a payment before it. */
  params: PageParams | undefined;
  /** How to leave the page once the deposit is paid, unless the page itself says it. */
  leadFrom?: (order: OrderState) => Lead | undefined;
  /** The backend asks for another amount than the page shows, which then has to be read anew. */
  onOtherAmount?: () => void;
}

export const isTransfer = ({ method }: Choice) => method.toLowerCase() === 'smartcollect';

/** Pays a deposit, once. Whatever the checkout says, only the backend's word counts. */
export function useDepositPayment(options: Options) {
  const { kind, amount, params, leadFrom, onOtherAmount } = options;
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  /** The orders that were made on this page. */
  const own = useRef<string[]>([]);
  const [outcome, setOutcome] = useState(() => outcomeIn(params));
  // Other pages lead back here, to pay again.
  useEffect(() => setOutcome(outcomeIn(params)), [params]);

  const open = pendingDeposits.use((payment) => payment.kind === kind);
  const last = open.at(-1);
  const known = last && { status: 'PENDING', txnId: last.id, amount: last.amount };
  /** After a new start only the phone knows which order is pending. */
  const shown = outcome && !outcome.txnId && known ? known : outcome;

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

  const isOwn = ({ id }: DepositPayment) => own.current.includes(id);
  const { question, mayPay } = useMayPayDeposit(options, open.length > 0, isOwn, (order, payment) =>
    navigation.whenFocused(() => show(order, payment.amount)?.()),
  );
  const { otherAmount, agreesTo } = useOtherAmount();
  const isWorking = isBusy && !question;

  pendingDeposits.useEnd(
    (payment) => {
      // While another one is paid, or its outcome stands here, this one's end is told beside it.
      if (payment.kind !== kind || isWorking) return false;
      if (shown?.txnId) return payment.id === shown.txnId;
      return kind === 'firstDeposit' || isOwn(payment);
    },
    (order, payment) => show(order, payment.amount)?.(),
  );

  function fail(error: unknown): void {
    if (isSessionExpired(error)) return;
    sendErrorToFirebase(`Error in getting fd payment order, ${error}`);
    if (navigation.isFocused()) toast.show('Error in Service', 'long');
  }

  async function pay(choice: Choice): Promise<Lead | undefined> {
    const agreed = new Map<string, boolean>();
    if (!(await mayPay(agreed))) return undefined;
    if (isTransfer(choice))
      return () => navigation.navigate('BankTransfer', amount === null ? undefined : { amount });
    const sum = amount ?? 0;
    const order = await createOrder(choice, kind === 'topUp' ? sum : undefined);
    if (!order) return () => navigation.navigate('StatusScreen');
    const { txnId, sdkPayload } = order;
    const { callback_url: _, ...payload } = sdkPayload;
    const price = priceOf(payload, sum);
    if (price !== sum) {
      onOtherAmount?.();
      // Meanwhile an earlier payment may have come in.
      if (!(await agreesTo(price)) || !(await mayPay(agreed))) return undefined;
    }
    own.current.push(txnId);
    await pendingDeposits.add({ id: txnId, since: serverTime(), kind, amount: price, chosen: sum });
    // Nobody is asked for money on top of another page.
    if (!navigation.isFocused()) {
      pendingDeposits.drop(txnId);
      return undefined;
    }
    await passCheckout(payload);
    const last = await lastWordOn(txnId, navigation.isFocused);
    return show(last, price);
  }

  /** Says what became of the last payment, and begins none. */
  const check = () =>
    run(async () => {
      const asked = shown ?? known;
      if (!asked?.txnId) return;
      try {
        const order = await lastWordOn(asked.txnId, navigation.isFocused);
        if (order.status === 'PENDING') toast.show('Your bank hasn’t confirmed it yet', 'long');
        if (order.status === 'CREATED' && open.every(({ id }) => id === asked.txnId))
          toast.show(
            'We can’t see your payment yet. If you have already paid, please don’t pay again.',
            'long',
          );
        return show(order, asked.amount);
      } catch (error) {
        fail(error);
      }
    });

  useFocusEffect(() => {
    const isUnclear = shown !== null && outcomeOf(shown.status).isGood === null;
    // What has ended meanwhile was told elsewhere.
    if (isUnclear && shown.txnId && open.every(({ id }) => id !== shown.txnId)) check();
  });

  return {
    /** While the customer is asked something, the page stands behind the question. */
    isBusy: isWorking && !otherAmount,
    outcome: shown,
    /** Null: the customer chooses how to pay. */
    setOutcome,
    // For `DepositQuestions`.
    question,
    otherAmount,
    /** An order of which nobody knows yet how it ends. */
    hasOpen: known !== undefined,
    check,
    choose: (choice: Choice) =>
      run(async () => {
        analytics.event('Action_ContinueFdPayment', {
          method: choice.method,
          ...(kind === 'topUp' && { flow: 'fd_topup' }),
        });
        try {
          return await pay(choice);
        } catch (error) {
          fail(error);
        }
      }),
  };
}
