import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import type { Biller, CustomerParams, FetchedBill } from '../../../shared/bills/Bill';
import { useBBPSStore } from '../bbps/useBBPSStore';

export interface BillToPay {
  /** React key of the payment page. Each new bill gets a new id, so that React resets the page. */
  id: number;
  subCategory: string;
  biller: Biller;
  customerParams: CustomerParams;
  bill: FetchedBill;
}

/** Compares numbers, because billers send "500" and "500.00". */
export const isSameAmount = (one: FetchedBill, other: FetchedBill): boolean =>
  Number(one.billFetchInfo.amount) === Number(other.billFetchInfo.amount);

function billInProgress(id: number): BillToPay | null {
  const { subCategory, customerDataPayload, billPayload, billFetchData } = useBBPSStore.getState();
  if (!subCategory || !customerDataPayload || !billFetchData) return null;
  return { id, subCategory, biller: customerDataPayload, customerParams: billPayload, bill: billFetchData };
}

/**
 * Returns the bill that the payment page shows. The bill doesn't change while another page is open above, for example
 * if a push notification starts another bill there.
 */
export function useShownBill(): BillToPay | null {
  const isFocused = useIsFocused();
  const newest = useBBPSStore(({ billFetchData }) => billFetchData);
  const [shown, setShown] = useState(() => billInProgress(0));
  if (isFocused && newest && newest !== shown?.bill) {
    const next = billInProgress((shown?.id ?? 0) + 1);
    // A new id resets the payment page and clears the typed amount. So the id stays the same if the bill was refetched
    // and hasn't changed.
    const isSame = shown && next?.customerParams === shown.customerParams && isSameAmount(newest, shown.bill);
    if (next) setShown(isSame ? { ...next, id: shown.id } : next);
  }
  return shown;
}
