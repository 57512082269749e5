import { useEffect, useRef, useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { mayPay, type PayAgainQuestion } from '../../payOnce/mayPay';
import type { CreatedOrder } from './createOrderFormatter';
import { fetchSameOrders } from './fetchSameOrders';
import type { PageEnd } from './GatewayPage';
import { isSameAs, openOrders } from './openOrders';
import type { OrderData } from './orderBody';
import type { PaymentCompletionResult, PaymentFlowOptions, Step } from './PaymentFlow';
import { type PaymentStage, runPayment } from './runPayment';
import { steps } from './steps';
import { useLoaderText } from './useLoaderText';

/** Current step of the payment: a loader, a checkout page or the payment gateway's page. */
type Shown =
  | { is: 'loader' }
  /** Checkout page. Call `decide` without data if the customer leaves the page. */
  | {
      is: 'step';
      Step: Step;
      order: OrderData;
      isOrdering: boolean;
      decide: (decided?: OrderData) => void;
    }
  | { is: 'page'; order: CreatedOrder; end: (end: PageEnd) => void };

/** Returns an object that tells async code if the component was unmounted: `is` becomes true and `promise` resolves. */
function useUnmount() {
  const [gone] = useState(() => {
    let leave = () => {};
    const promise = new Promise<undefined>((resolve) => {
      leave = () => resolve(undefined);
    });
    return { is: false, promise, leave };
  });
  useEffect(
    () => () => {
      gone.is = true;
      gone.leave();
    },
    [gone],
  );
  return gone;
}

/** Runs a payment for `InAppPayment`. Only one payment can run at a time. */
export function usePayment(onCompletionHandler: (result: PaymentCompletionResult) => void) {
  const navigation = useNavigation();
  const [shown, setShown] = useState<Shown>();
  const { text, ...loaderText } = useLoaderText();
  const [question, setQuestion] = useState<PayAgainQuestion | null>(null);
  const isRunning = useRef(false);
  const newestHandler = useRef(onCompletionHandler);
  useEffect(() => {
    newestHandler.current = onCompletionHandler;
  });
  const gone = useUnmount();
  // Starts polling the status of pending orders, including orders from before a restart of the app. The filter returns
  // false, because this hook doesn't need the orders themselves.
  openOrders.useData(() => false);
  // Closes the payment gateway's page if the customer has paid the order in another app.
  const visited = shown?.is === 'page' ? shown : undefined;
  openOrders.useResult(
    ({ id }) => id === visited?.order.orderNo,
    () => visited?.end('success'),
  );

  const stage = (hasBegun: () => void): PaymentStage => ({
    prepare(next) {
      loaderText.change(next);
      setShown((now) => (now?.is === 'step' ? now : { is: 'loader' }));
      hasBegun();
    },
    wait(next) {
      loaderText.change(next);
      setShown({ is: 'loader' });
    },
    tell: loaderText.follow,
    isInFront: () => !gone.is && navigation.isFocused(),
    async ask(name, order) {
      const { default: Step } = await steps[name]();
      hasBegun();
      return new Promise((resolve) => {
        const decide = (decided?: OrderData) => {
          if (decided) setShown({ is: 'step', Step, order, isOrdering: true, decide });
          resolve(decided);
        };
        setShown({ is: 'step', Step, order, isOrdering: false, decide });
      });
    },
    mayPay: (order, agreed) =>
      Promise.race([
        gone.promise,
        mayPay(openOrders, isSameAs(order), setQuestion, () => fetchSameOrders(order), agreed),
      ]),
    visit: (order) =>
      Promise.race([gone.promise, new Promise<PageEnd>((end) => setShown({ is: 'page', order, end }))]),
  });

  /**
   * Starts a payment. Resolves as soon as the first page of the payment is visible. `onCompletionHandler` receives the
   * result.
   */
  const initFlow = (options: PaymentFlowOptions): Promise<void> =>
    new Promise((hasBegun) => {
      // Ignores a second press while a payment is running.
      if (isRunning.current) return hasBegun();
      isRunning.current = true;
      loaderText.change('Processing your request');
      setShown({ is: 'loader' });
      runPayment(options, stage(hasBegun)).then((result) => {
        isRunning.current = false;
        loaderText.change('');
        setShown(undefined);
        hasBegun();
        // Calls the handler even if the page is closed, because the handler may also update other data.
        if (result) newestHandler.current(result);
      });
    });

  return { shown, text, question, initFlow, isRunning: () => isRunning.current };
}
