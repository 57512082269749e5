import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import type { Biller, CustomerParams, FetchedBill } from '../../../shared/bills/Bill';
import { useBBPSStore } from '../bbps/useBBPSStore';

export interface BillToPay {
  /** Another one for each bill. */
  id: number;
  subCategory: string;
  biller: Biller;
  customerParams: CustomerParams;
  bill: FetchedBill;
}

/** Billers write it with paise or without. */
export const isSameAmount = (one: FetchedBill, other: FetchedBill): boolean =>
  Number(one.billFetchInfo.amount) === Number(other.billFetchInfo.amount);

function billInProgress(id: number): BillToPay | null {
  const { subCategory, customerDataPayload, billPayload, billFetchData } = useBBPSStore.getState();
  if (!subCategory || !customerDataPayload || !billFetchData) return null;
  return { id, subCategory, biller: customerDataPayload, customerParams: billPayload, bill: billFetchData };
}

/**
 * The bill that a page pays, whole, as it was when the page showed it. Another one that is begun on a page above it, out
 * of a push or a link, changes nothing here.
 */
export function useBillToPay(): BillToPay | null {
  const isFocused = useIsFocused();
  const newest = useBBPSStore(({ billFetchData }) => billFetchData);
  const [shown, setShown] = useState(() => billInProgress(0));
  if (isFocused && newest && newest !== shown?.bill) {
    const next = billInProgress((shown?.id ?? 0) + 1);
    // Asked for again, it is the same as before: what was typed stays.
    const isSame = shown && next?.customerParams === shown.customerParams && isSameAmount(newest, shown.bill);
    if (next) setShown(isSame ? { ...next, id: shown.id } : next);
  }
  return shown;
}
