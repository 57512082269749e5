import type { ReactNode } from 'react';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { ListError } from '../../../ui/placeholders/ListError';
import { RepaymentPage } from '../RepaymentPage';

/** A page about the card's bill, which a link can open on an add-on card, too: that one has none. */
export function OwnBill({ title, children }: { title: string; children: ReactNode }) {
  const isPrimary = useSession((data) => data.relationshipLevel) === 0;
  if (isPrimary) return children;
  return (
    <RepaymentPage title={title}>
      <ListError
        header="There is no bill for an add-on card."
        description="What you spend is on the bill of the person who gave you this card."
      />
    </RepaymentPage>
  );
}
