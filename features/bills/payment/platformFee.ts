import { useEffect, useState } from 'react';
import { needed } from '../../../core/errors/basicValidators';
import { services } from '../../../core/errors/QuorvelError';
import { recordAt } from '../../../core/helpers/lookups';
import { amountAt } from '../../../core/helpers/money';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';

interface FeeQuestion {
  subCategory: string;
  billerId: string;
  amount: string;
}

/** What the company takes for the payment of a bill, its tax included, in whole paise. */
const getPlatformFee = (body: FeeQuestion): Promise<number> =>
  new APIService(API_URLS.getBillPlatformFee, {
    method: APIService.requestMethods.POST,
    body,
    service: services.Bill,
    validator(answer) {
      const config = needed(recordAt('platformFeeConfig', answer), 'platformFeeConfig');
      const [fee, gst] = [amountAt('fee', config) ?? 0, amountAt('gstPercentage', config) ?? 0];
      return Math.round(fee * (100 + gst)) / 100;
    },
  }).sendRequest();

/** The fee for one bill; undefined while it is asked for, null where it couldn't be read: the bill can be paid then, too. */
export function usePlatformFee({ subCategory, billerId, amount }: FeeQuestion): number | null | undefined {
  const [fee, setFee] = useState<number | null>();
  useEffect(() => {
    getPlatformFee({ subCategory, billerId, amount }).then(setFee, () => setFee(null));
  }, [subCategory, billerId, amount]);
  return fee;
}
