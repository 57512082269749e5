import { useEffect, useState } from 'react';
import { FdDetailsState } from '../../../shared/fd/FdDetailsState';
import { type FdPrice, recordPrice } from './calculateFd';
import type { PricedOffer } from './PricedOffer';
import { useFdPrices } from './useFdPrices';

interface Options {
  pageName: string;
  offer: () => PricedOffer;
  /** False if the page doesn't need the credit limit and interest. */
  isWanted?: boolean;
}

/**
 * Returns the credit limit and interest for the minimum deposit. The request also loads the bank's minimum and maximum
 * deposit, which later pages need.
 */
export function useSmallestPrice({ isWanted = true, ...options }: Options): FdPrice | undefined {
  const { prices, priceOf } = useFdPrices({ ...options, funcName: 'getData' });
  const [smallest] = useState(() => FdDetailsState.config.onboarding.FD_MINIMUM);
  useEffect(() => {
    if (isWanted) priceOf(smallest).then((price) => price && recordPrice(smallest, price));
  }, []);
  return prices[smallest];
}
