import { useEffect, useState } from 'react';
import { FdDetailsState } from '../../../shared/fd/FdDetailsState';
import { type FdPrice, recordPrice } from './calculateFd';
import type { PricedOffer } from './PricedOffer';
import { useFdPrices } from './useFdPrices';

interface Options {
  pageName: string;
  offer: () => PricedOffer;
  /** False: the page does without. */
  isWanted?: boolean;
}

/** The price of the smallest deposit, from which the pages that follow learn what may be put aside. */
export function useSmallestPrice({ isWanted = true, ...options }: Options): FdPrice | undefined {
  const { prices, priceOf } = useFdPrices({ ...options, funcName: 'getData' });
  const [smallest] = useState(() => FdDetailsState.config.onboarding.FD_MINIMUM);
  useEffect(() => {
    if (isWanted) priceOf(smallest).then((price) => price && recordPrice(smallest, price));
  }, []);
  return prices[smallest];
}
