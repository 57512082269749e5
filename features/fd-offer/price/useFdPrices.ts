import { useRef, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { fetchWithRetry } from '../../../core/requests/fetchWithRetry';
import { calculateFd, type FdPrice } from './calculateFd';
import type { PricedOffer } from './PricedOffer';
import { reportFailure } from './reportFailure';

type Prices = Readonly<Record<number, FdPrice>>;

interface Options {
  pageName: string;
  /** In the report of a failure. */
  funcName?: string;
  offer: () => PricedOffer;
  /** Prices that the page before has asked for. */
  known?: Prices;
  /** Without an answer the page goes on; any other failure ends it. */
  canWait?: boolean;
}

/**
 * What deposits cost and bring, by their amounts. Each is asked for once while the page lives, so a late answer stands
 * beside no other amount than its own.
 */
export function useFdPrices({
  pageName,
  funcName = 'calculateFdDetails',
  offer,
  known = {},
  canWait = false,
}: Options) {
  const navigation = useNavigation();
  const [prices, setPrices] = useState(known);
  const asked = useRef(new Map<number, Promise<FdPrice>>());

  function tell(error: unknown): void {
    if (isSessionExpired(error)) return;
    const status = reportFailure(error, { funcName, pageName, showMessage: true });
    if (status !== undefined || !canWait) navigation.whenFocused(() => navigation.navigate('ErrorScreen'));
  }

  /** Undefined where there is no price, which the applicant was told. */
  async function priceOf(amount: number): Promise<FdPrice | undefined> {
    if (prices[amount]) return prices[amount];
    const asking = asked.current.get(amount) ?? fetchWithRetry(() => calculateFd(offer(), amount));
    asked.current.set(amount, asking);
    try {
      const price = await asking;
      setPrices((others) => ({ ...others, [amount]: price }));
      return price;
    } catch (error) {
      // The price may be asked for again.
      if (asked.current.delete(amount)) tell(error);
      return undefined;
    }
  }

  return { prices, priceOf };
}
