import { useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import type { PastBill } from '../../../shared/bills/pastBills';
import { useStableCallback } from '../../../ui/forms/useStableCallback';
import { payAgain } from './payAgain';

/**
 * Lets the customer pay the biller of a past bill again.
 *
 * - `pay` fetches the biller's new bill and opens the payment. Does nothing while another bill is being fetched.
 * - `paying` is the order number of the past bill for which `pay` is running. Undefined if `pay` isn't running.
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
