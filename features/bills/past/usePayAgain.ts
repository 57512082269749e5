import { useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import type { PastBill } from '../../../shared/bills/pastBills';
import { useStableCallback } from '../../../ui/forms/useStableCallback';
import { payAgain } from './payAgain';

/** Pays one past bill again, whatever else is pressed meanwhile; `paying` is the number of its order. */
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
