/*
 * Holds the payment loader's text and delays the text for a successful payment. `change` sets a
 * text at once and cancels a pending delay, while `follow` derives the text from an order's
 * status.
 */
import { useEffect, useRef, useState } from 'react';
import { orderStates, stateByStage } from '../../orders/orderStates';
import type { OrderStatusRecord } from './getStatus';

/** Time after a successful payment before the loader's text changes to "Placing your order", in milliseconds. */
const PAYMENT_TEXT_MS = 3000;

export function useLoaderText() {
  const [text, setText] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stop = () => {
    clearTimeout(timer.current);
    timer.current = undefined;
  };
  useEffect(() => stop, []);

  return {
    text,
    change(next: string): void {
      stop();
      setText(next);
    },
    follow(record: OrderStatusRecord): void {
      const state = stateByStage(record);
      const { waiting = '' } = orderStates[state];
      // `??=` keeps the first timer, so repeated success records don't restart the three seconds.
      if (state === 'PAYMENT_SUCCESS') timer.current ??= setTimeout(() => setText(waiting), PAYMENT_TEXT_MS);
      else setText(waiting);
    },
  };
}
