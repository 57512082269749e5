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

/** What the backend takes for the payment of a bill, its tax included, in whole paise. */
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

/** After the last key. */
const PAUSE = 500;

/**
 * The fee for the amount in the field, and for no other; undefined while it isn't known, null where it couldn't be
 * read: the bill can be paid then, too. Without an amount nothing is asked.
 */
export function usePlatformFee({
  subCategory,
  billerId,
  amount,
}: Omit<FeeQuestion, 'amount'> & { amount: string | null }): number | null | undefined {
  const [answer, setAnswer] = useState<{ amount: string; fee: number | null }>();
  const pause = useRef(0);
  useEffect(() => {
    if (amount === null) return;
    let isWanted = true;
    const ask = async () => {
      const fee = await getPlatformFee({ subCategory, billerId, amount }).catch(() => null);
      if (isWanted) setAnswer({ amount, fee });
    };
    const timer = setTimeout(ask, pause.current);
    pause.current = PAUSE;
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [subCategory, billerId, amount]);
  return answer?.amount === amount ? answer?.fee : undefined;
}
