import { useEffect, useRef, useState } from 'react';
import { required } from '../../../core/errors/basicValidators';
import { services } from '../../../core/errors/QuorvelError';
import { objectAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

interface FeeQuestion {
  subCategory: string;
  billerId: string;
  amount: string;
}

/** Fetches the platform fee for a bill payment in rupees, including GST and rounded to whole paise. */
const getPlatformFee = (body: FeeQuestion): Promise<number> =>
  new APIService(API_URLS.getBillPlatformFee, {
    method: APIService.requestMethods.POST,
    body,
    service: services.Bill,
    validator(answer) {
      const config = required(objectAt('platformFeeConfig', answer), 'platformFeeConfig');
      const [fee, gst] = [amountAt('fee', config) ?? 0, amountAt('gstPercentage', config) ?? 0];
      return Math.round(fee * (100 + gst)) / 100;
    },
  }).sendRequest();

const DEBOUNCE_MS = 500;

/**
 * Returns the platform fee for the typed amount. Undefined while the fee is loading, or if `amount` is null. Null if
 * the fee couldn't be loaded, which doesn't prevent the payment.
 */
export function usePlatformFee({
  subCategory,
  billerId,
  amount,
}: Omit<FeeQuestion, 'amount'> & { amount: string | null }): number | null | undefined {
  const [answer, setAnswer] = useState<{ amount: string; fee: number | null }>();
  const delay = useRef(0);
  useEffect(() => {
    if (amount === null) return;
    let isWanted = true;
    const ask = async () => {
      const fee = await getPlatformFee({ subCategory, billerId, amount }).catch(() => null);
      if (isWanted) setAnswer({ amount, fee });
    };
    const timer = setTimeout(ask, delay.current);
    delay.current = DEBOUNCE_MS;
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [subCategory, billerId, amount]);
  return answer?.amount === amount ? answer?.fee : undefined;
}
