import { useEffect, useRef, useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { mayPay, type PayAgainQuestion } from '../../payOnce/mayPay';
import type { CreatedOrder } from './createOrderFormatter';
import type { PageEnd } from './GatewayPage';
import { openOrders } from './openOrders';
import type { OrderData } from './orderBody';
import type { PaymentCompletionResult, PaymentFlowOptions, Step } from './PaymentFlow';
import { type PaymentStage, runPayment } from './runPayment';
import { steps } from './steps';
import { useLoaderText } from './useLoaderText';

/** What the overlay shows. */
type Shown =
  | { is: 'loader' }
  /** `decide` without data: the step is left. */
  | {
      is: 'step';
      Step: Step;
      order: OrderData;
      isOrdering: boolean;
      decide: (decided?: OrderData) => void;
    }
  | { is: 'page'; order: CreatedOrder; end: (end: PageEnd) => void };

/** `is` and `promise` tell when the component goes. */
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

/** One payment at a time, for the overlay that shows it. */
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
  // The customer hears what became of earlier orders, also after a new start of the app.
  openOrders.use(() => false);
  // The order was paid in another app: its page needn't lead back any more.
  const visited = shown?.is === 'page' ? shown : undefined;
  openOrders.useEnd(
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
    mayPay: (isSame) => Promise.race([gone.promise, mayPay(openOrders, isSame, setQuestion)]),
    visit: (order) =>
      Promise.race([gone.promise, new Promise<PageEnd>((end) => setShown({ is: 'page', order, end }))]),
  });

  /** Resolves as soon as there is something to see; the outcome comes through the handler. */
  const initFlow = (options: PaymentFlowOptions): Promise<void> =>
    new Promise((hasBegun) => {
      // A second press: the order is being made, paid or checked.
      if (isRunning.current) return hasBegun();
      isRunning.current = true;
      loaderText.change('Processing your request');
      setShown({ is: 'loader' });
      runPayment(options, stage(hasBegun)).then((result) => {
        isRunning.current = false;
        loaderText.change('');
        setShown(undefined);
        hasBegun();
        // Its host may have been left meanwhile: what follows from the result follows all the same.
        if (result) newestHandler.current(result);
      });
    });

  return { shown, text, question, initFlow, isRunning: () => isRunning.current };
}
