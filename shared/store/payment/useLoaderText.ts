import { useEffect, useRef, useState } from 'react';
import { OrderStatus } from '../../orders/OrderStatus';
import type { OrderStatusRecord } from './getStatus';

/** Milliseconds for which a payment that came in is good news, before the order becomes the matter. */
const UNTIL_PLACED = 3000;

/** What a customer reads who waits for a payment. */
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
    follow({ stage, status }: OrderStatusRecord): void {
      if (stage === 'INITIATE' && status === 'SUCCESS')
        timer.current ??= setTimeout(() => setText('Placing your order'), UNTIL_PLACED);
      else setText(OrderStatus.loaderText(stage, status));
    },
  };
}
