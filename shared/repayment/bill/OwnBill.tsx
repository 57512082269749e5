import { type ReactNode, useEffect } from 'react';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { ListError } from '../../../ui/placeholders/ListError';
import { VynLoader } from '../../../ui/VynLoader';
import { useHasCard } from '../../card/useHasCard';
import { lastBillWithOutstanding, outstandingOf } from '../lastBill';
import { RepaymentPage } from '../RepaymentPage';

const nobody = { header: 'No bill yet', description: 'You’ll get a bill once you have a Quorvel card.' };
const member = {
  header: 'Add-on cards have no separate bill.',
  description: 'Your spends are added to the main card holder’s bill.',
};

/**
 * Whether there is a bill of the customer's own: with a card, or while something is owed on a closed one. Null while that
 * isn't known. An applicant has the card's product, and so a level, already.
 */
function useHasBill(): boolean | null {
  const isPrimary = useSession((data) => data.relationshipLevel) === 0;
  const hasCard = useHasCard();
  const { data: bill, hasFailed } = lastBillWithOutstanding.use();
  const isAsked = isPrimary && !hasCard;
  useEffect(() => {
    if (isAsked) lastBillWithOutstanding.fetchIfNeeded();
  }, [isAsked]);
  if (!isAsked) return isPrimary;
  // The page itself says that it can't be read.
  return bill ? outstandingOf(bill) > 0 : hasFailed || null;
}

/** A page about the card's bill, which a link can also open for whoever has an add-on card, or none. */
export function OwnBill({ title, children }: { title: string; children: ReactNode }) {
  const isMember = useSession((data) => data.relationshipLevel) === 1;
  const hasBill = useHasBill();
  if (hasBill) return children;
  return (
    <RepaymentPage title={title}>
      {hasBill === null ? <VynLoader /> : <ListError {...(isMember ? member : nobody)} />}
    </RepaymentPage>
  );
}
