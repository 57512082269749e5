import { type ReactNode, useEffect, useState } from 'react';
import { useIsAddOnHolder, useIsMainHolder } from '../../../core/session/cardHolder';
import { ListError } from '../../../ui/placeholders/ListError';
import { VynLoader } from '../../../ui/VynLoader';
import { useHasCard } from '../../card/useHasCard';
import { lastBillWithOutstanding, outstandingOf } from '../../cardBill/lastBill';
import { RepaymentPage } from '../RepaymentPage';

const nobody = {
  header: 'You have no card bill.',
  description: '',
};
const member = {
  header: 'Add-on cards have no separate bill.',
  description: 'Your spends are added to the main card holder’s bill.',
};

/**
 * Returns true if the customer has a card or owes money on a closed card. Returns null while the bill is loading.
 * `useIsMainHolder` alone isn't enough, because it also returns true for people who are still applying for a card.
 */
function useHasBill(): boolean | null {
  const isMainHolder = useIsMainHolder();
  const hasCard = useHasCard();
  const bill = lastBillWithOutstanding.useData(({ data }) => data);
  const [hasFetched, setHasFetched] = useState(false);
  const isAsked = isMainHolder && !hasCard;
  useEffect(() => {
    if (isAsked) lastBillWithOutstanding.fetchIfNeeded().then(() => setHasFetched(true));
  }, [isAsked]);
  if (!isAsked) return isMainHolder;
  // If the bill can't be loaded, returns true, so that the wrapped page opens and shows the error. Doesn't use the
  // query's `hasFailed`, because the wrapped page fetches the bill again. This resets `hasFailed` and would close the
  // page.
  return bill ? outstandingOf(bill) > 0 : hasFetched || null;
}

/**
 * Wraps a page about the customer's bill. Customers without a bill see an explanation instead, because deep links open
 * the page for them too.
 */
export function OwnBill({ title, children }: { title: string; children: ReactNode }) {
  const isAddOnHolder = useIsAddOnHolder();
  const hasBill = useHasBill();
  if (hasBill) return children;
  return (
    <RepaymentPage title={title}>
      {hasBill === null ? <VynLoader /> : <ListError {...(isAddOnHolder ? member : nobody)} />}
    </RepaymentPage>
  );
}
