import { useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { FdDetailsState } from '../../../shared/fd/FdDetailsState';
import type { FdPrice } from '../price/calculateFd';
import { useFdPrices } from '../price/useFdPrices';

type PriceOptions = Parameters<typeof useFdPrices>[0];
type WholePrice = FdPrice & Required<Pick<FdPrice, 'creditLimit' | 'multiplier'>>;

const isWhole = (price: FdPrice | undefined): price is WholePrice =>
  price?.creditLimit !== undefined && price.multiplier !== undefined;

/** Holds the deposit that the applicant has chosen or typed, and fetches its credit limit and interest. */
export function useAmountChoice({ start, ...options }: PriceOptions & { start: number }) {
  const navigation = useNavigation();
  const { prices, priceOf } = useFdPrices(options);
  const [amount, setAmount] = useState(start);
  /** False while the applicant enters another amount. `amount` is still the previous amount then. */
  const [isChosen, setIsChosen] = useState(true);
  const [isTyping, setIsTyping] = useState(false);

  async function choose(wanted: number): Promise<boolean> {
    setAmount(wanted);
    setIsChosen(true);
    setIsTyping(false);
    const price = await priceOf(wanted);
    if (price && !(isWhole(price) && price.minFdAmount && price.maxFdAmount))
      navigation.whenFocused(() => navigation.navigate('ErrorScreen'));
    return price !== undefined;
  }

  /**
   * Starts with the proposed amount. The first response also contains the minimum and maximum deposit of the bank. If
   * the proposed amount is outside these limits, the nearest allowed amount is chosen instead.
   */
  async function begin(proposed: number): Promise<void> {
    if (!(await choose(proposed))) return;
    const { FD_MINIMUM, FD_MAXIMUM } = FdDetailsState.config.onboarding;
    const nearest = Math.min(Math.max(proposed, FD_MINIMUM), FD_MAXIMUM);
    if (nearest !== proposed) await choose(nearest);
  }

  const price = prices[amount];
  return {
    amount,
    isChosen,
    isTyping,
    price: isWhole(price) ? price : undefined,
    hasPrices: Object.keys(prices).length > 0,
    choose,
    begin,
    type() {
      setIsChosen(false);
      setIsTyping(true);
    },
    stopTyping: () => setIsTyping(false),
  };
}

export type AmountChoice = ReturnType<typeof useAmountChoice>;
