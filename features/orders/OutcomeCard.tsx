import type { ReactNode } from 'react';
import type { OrderStatusText } from '../../shared/orders/OrderStatus';
import { StoreCard } from '../../shared/store/StoreCard';
import { StatusMark } from '../../ui/icons/StatusMark';
import { Message } from '../../ui/Message';
import { outcomeOf } from './outcomes';

interface OutcomeCardProps {
  status: OrderStatusText;
  /** What it is about, such as an amount. */
  subject?: ReactNode;
}

/** On the page of an order: what became of its money. */
export function OutcomeCard({ status, subject }: OutcomeCardProps) {
  const { title, description, isGood } = outcomeOf(status);
  return (
    <StoreCard>
      <Message
        picture={<StatusMark isGood={isGood} size={64} />}
        title={title}
        subject={subject}
        paragraphs={isGood ? [] : description}
      />
    </StoreCard>
  );
}
