import { useState } from 'react';
import { useParams } from '../../../../core/navigation/useParams';
import { SELECTED_TRANSACTION_DATA } from '../../../../shared/notifications/SELECTED_TRANSACTION_DATA';

const read = () => {
  const { transactionId, data } = SELECTED_TRANSACTION_DATA;
  return { transactionId, data };
};

/**
 * The purchase whose notification was tapped last. Every tap opens the page anew, with parameters of its own, also the
 * page that is in front; a message that only arrives must not change what the customer is answering.
 */
export function useNamedTransaction() {
  const opening: unknown = useParams('ApproveFailedTransaction');
  const [named, setNamed] = useState(() => ({ opening, ...read() }));
  if (named.opening !== opening) setNamed({ opening, ...read() });
  return named;
}
