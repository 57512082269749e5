import type { ReactNode } from 'react';
import { type OrderStateName, orderStates } from '../../shared/orders/orderStates';
import { StoreCard } from '../../shared/store/StoreCard';
import { Message } from '../../ui/Message';
import { OutcomeMark } from './OutcomeMark';

interface OutcomeCardProps {
  state: OrderStateName;
  /** Content below the title, such as the amount of the order. */
  subject?: ReactNode;
}

/** Box on an order's page. Shows whether the payment was successful, and what happens to the money. */
export function OutcomeCard({ state, subject }: OutcomeCardProps) {
  const { means, store } = orderStates[state];
  return (
    <StoreCard>
      <Message
        picture={<OutcomeMark state={state} size={64} />}
        title={store.title}
        subject={subject}
        paragraphs={means === 'bought' ? [] : store.paragraphs}
      />
    </StoreCard>
  );
}
