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
  /** Name of the function in error reports. */
  funcName?: string;
  offer: () => PricedOffer;
  /** Credit limits and interest that an earlier page has already fetched. */
  known?: Prices;
  /** True if the page stays open when a request gets no response. After all other failures, the error page opens. */
  canWait?: boolean;
}

/**
 * Returns the credit limit and interest for each deposit amount. They are stored by amount, so a late response is never
 * shown for another amount.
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

  function showError(error: unknown): void {
    if (isSessionExpired(error)) return;
    const status = reportFailure(error, { funcName, pageName, showMessage: true });
    if (status !== undefined || !canWait) navigation.whenFocused(() => navigation.navigate('ErrorScreen'));
  }

  /**
   * Fetches the credit limit and interest for an amount. If the request fails, tells the applicant and returns
   * undefined.
   */
  async function priceOf(amount: number): Promise<FdPrice | undefined> {
    if (prices[amount]) return prices[amount];
    const asking = asked.current.get(amount) ?? fetchWithRetry(() => calculateFd(offer(), amount));
    asked.current.set(amount, asking);
    try {
      const price = await asking;
      setPrices((others) => ({ ...others, [amount]: price }));
      return price;
    } catch (error) {
      // Removes the failed request from `asked`, so that the next call of `priceOf` sends a new request.
      if (asked.current.delete(amount)) showError(error);
      return undefined;
    }
  }

  return { prices, priceOf };
}
