import { useEffect } from 'react';
import { storeEmi } from '../../../shared/store/emi/storeEmi';
import { GOODS, type PhysicalProductDetails } from '../../../shared/store/goods/productDetails';
import {
  canUsePoints,
  getMaxUsablePoints,
  pointsOffer,
  valueOfPoints,
} from '../../../shared/store/points/pointsOffer';

/**
 * Returns what the customer saves with reward points, and the first EMI plan of a product. Either is undefined if it
 * isn't available for the product.
 */
export function useSavings(
  itemNo: string,
  { sellingPrice = 0, payWithRewardsEnabled }: PhysicalProductDetails,
) {
  const points = pointsOffer(GOODS);
  const emi = storeEmi({ itemNo, amount: sellingPrice, service: GOODS });
  const offer = points.useData(({ data }) => data);
  const instalments = emi.useData(({ data }) => data);
  useEffect(() => {
    if (sellingPrice === 0) return;
    if (payWithRewardsEnabled) {
      // Removes the cached points balance, because the customer may have spent these points since then.
      points.forget();
      void points.fetchIfNeeded();
    }
    void emi.fetchIfNeeded();
  }, [points, emi, sellingPrice, payWithRewardsEnabled]);

  const most = payWithRewardsEnabled && canUsePoints(sellingPrice, offer);
  const count = most ? getMaxUsablePoints(sellingPrice, offer) : 0;
  return {
    byPoints: most ? { count, value: valueOfPoints(count, offer) } : undefined,
    firstInstalment: instalments?.messageState === 'SUCCESS' ? instalments.options[0] : undefined,
  };
}

export type Savings = ReturnType<typeof useSavings>;
