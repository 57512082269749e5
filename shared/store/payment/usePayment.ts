import { useEffect, useRef, useState } from 'react';
import type { CreatedOrder } from './createOrderFormatter';
import type { PageEnd } from './GatewayPage';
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

/** Resolves when the component goes. */
function useUnmount(): Promise<undefined> {
  const [gone] = useState(() => {
    let leave = () => {};
    const promise = new Promise<undefined>((resolve) => {
      leave = () => resolve(undefined);
    });
    return { promise, leave };
  });
  useEffect(() => gone.leave, [gone]);
  return gone.promise;
}

/** One payment at a time, for the overlay that shows it. */
export function usePayment(onCompletionHandler: (result: PaymentCompletionResult) => void) {
  const [shown, setShown] = useState<Shown>();
  const { text, ...loaderText } = useLoaderText();
  const isRunning = useRef(false);
  const newestHandler = useRef(onCompletionHandler);
  useEffect(() => {
    newestHandler.current = onCompletionHandler;
  });
  const gone = useUnmount();

  const stage = (hasBegun: () => void): PaymentStage => ({
    wait(next) {
      loaderText.change(next);
      // A step stays in sight while the order is made of it.
      setShown((now) => (now?.is === 'step' ? now : { is: 'loader' }));
      hasBegun();
    },
    tell: loaderText.follow,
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
    visit: (order) =>
      Promise.race([gone, new Promise<PageEnd>((end) => setShown({ is: 'page', order, end }))]),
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

  return { shown, text, initFlow };
}
