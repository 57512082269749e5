import type { ReactNode } from 'react';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { ListError } from '../../../ui/placeholders/ListError';
import { RepaymentPage } from '../RepaymentPage';

const nobody = { header: 'There is no bill.', description: 'Only a Quorvel card has one.' };
const member = {
  header: 'There is no bill for an add-on card.',
  description: 'What you spend is on the bill of the person who gave you this card.',
};

/** A page about the card's bill, which a link can also open for who has an add-on card, or none. */
export function OwnBill({ title, children }: { title: string; children: ReactNode }) {
  const level = useSession((data) => (data.skipToUpi === 'APPROVED' ? null : data.relationshipLevel));
  if (level === 0) return children;
  return (
    <RepaymentPage title={title}>
      <ListError {...(level === 1 ? member : nobody)} />
    </RepaymentPage>
  );
}
