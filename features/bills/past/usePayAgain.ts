import { useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import type { PastBill } from '../../../shared/bills/pastBills';
import { useStableCallback } from '../../../ui/forms/useStableCallback';
import { payAgain } from './payAgain';

/**
 * Returns a function that starts a new payment to the biller of a past bill. While the app fetches the new bill,
 * `paying` is the order number of the past bill, and presses on other bills are ignored.
 */
export function usePayAgain() {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const [orderNo, setOrderNo] = useState('');
  const pay = useStableCallback((bill: PastBill) => {
    if (isBusy) return;
    setOrderNo(bill.orderNo);
    run(() => payAgain(bill, navigation));
  });
  return { pay, paying: isBusy ? orderNo : undefined };
}
