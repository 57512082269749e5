import { useState } from 'react';
import { useParams } from '../../../../core/navigation/useParams';
import { SELECTED_TRANSACTION_DATA } from '../../../../shared/notifications/SELECTED_TRANSACTION_DATA';

const read = () => {
  const { transactionId, data } = SELECTED_TRANSACTION_DATA;
  return { transactionId, data };
};

/**
 * Returns the purchase from the push notification that the customer tapped last. If another notification arrives, the
 * purchase only changes when the customer taps that notification.
 */
export function useNamedTransaction() {
  const opening: unknown = useParams('ApproveFailedTransaction');
  const [named, setNamed] = useState(() => ({ opening, ...read() }));
  if (named.opening !== opening) setNamed({ opening, ...read() });
  return named;
}
