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

export interface DepositOutcome {
  status: string;
  txnId?: string;
  /** Amount that the customer has paid, in rupees. It can differ from the amount on the page. */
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
  /** Parameters of the page. Any `status` other than "CREATE" is the result of an earlier payment. */
  params: PageParams | undefined;
  /**
   * Returns a function that opens the next page after a successful FD payment. Returns undefined if the current page
   * should show the result.
   */
  leadFrom?: (order: OrderState) => Lead | undefined;
  /**
   * Called if the amount that the backend requires for the FD differs from the amount on the page. The page should then
   * refetch the amount.
   */
  onOtherAmount?: () => void;
}

export const isTransfer = ({ method }: Choice) => method.toLowerCase() === 'smartcollect';

/**
 * Lets the customer pay for an FD, and asks for confirmation before a second payment. The result comes from the
 * backend, because the result of the checkout isn't reliable.
 */
export function useDepositPayment(options: Options) {
  const { kind, amount, params, leadFrom, onOtherAmount } = options;
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const own = useRef<string[]>([]);
  const [outcome, setOutcome] = useState(() => outcomeIn(params));
  // Resets the payment result when another page returns to this page with new parameters, so that the customer can pay
  // again.
  useEffect(() => setOutcome(outcomeIn(params)), [params]);

  const open = pendingDeposits.useData((payment) => payment.kind === kind);
  const last = open.at(-1);
  const known = last && { status: 'PENDING', txnId: last.id, amount: last.amount };
  /**
   * Result that the page shows. If the page has no order id, for example after a restart of the app, the page shows the
   * latest pending order that is stored on the phone.
   */
  const shown = outcome && !outcome.txnId && known ? known : outcome;

  /**
   * Shows the result of a payment on this page. If the result belongs on another page, returns a function that opens
   * it.
   */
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

  pendingDeposits.useResult(
    (payment) => {
      // Returns true if the result of the payment appears on this page instead of in a toast. While another payment is
      // running, all results appear in toasts.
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
      // Checks for earlier payments a second time, because one of them may have succeeded while the customer was
      // deciding about the new amount.
      if (!(await agreesTo(price)) || !(await mayPay(agreed))) return undefined;
    }
    own.current.push(txnId);
    await pendingDeposits.add({ id: txnId, since: serverTime(), kind, amount: price, chosen: sum });
    // Cancels the payment if the customer has opened another page, because the checkout must not open on top of it.
    if (!navigation.isFocused()) {
      pendingDeposits.drop(txnId);
      return undefined;
    }
    await passCheckout(payload);
    const last = await lastWordOn(txnId, navigation.isFocused);
    return show(last, price);
  }

  /** Fetches the status of the last FD payment. Doesn't start a new payment. */
  const check = () =>
    run(async () => {
      const asked = shown ?? known;
      if (!asked?.txnId) return;
      try {
        const order = await lastWordOn(asked.txnId, navigation.isFocused);
        if (order.status === 'PENDING') toast.show('Your bank hasn’t confirmed your payment yet', 'long');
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
    // Fetches the result of a pending payment that has ended while another page was open.
    if (isUnclear && shown.txnId && open.every(({ id }) => id !== shown.txnId)) check();
  });

  return {
    /**
     * True while a payment or a status check is running. False while the app asks about a changed amount, so that the
     * page stays visible behind the question.
     */
    isBusy: isWorking && !otherAmount,
    outcome: shown,
    /** Sets the payment result on the page. `null` shows the payment methods again. */
    setOutcome,
    // Props for the `DepositQuestions` component.
    question,
    otherAmount,
    /** True if the customer has started a payment of this `kind` on this phone, and its result isn't known yet. */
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
