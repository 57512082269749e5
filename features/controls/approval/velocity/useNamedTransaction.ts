import { useState } from 'react';
import { useParams } from '../../../../core/navigation/useParams';
import { SELECTED_TRANSACTION_DATA } from '../../../../shared/notifications/SELECTED_TRANSACTION_DATA';

const read = () => {
  const { transactionId, data } = SELECTED_TRANSACTION_DATA;
  return { transactionId, data };
};

/**
 * Returns the purchase of the push notification that was tapped last. Each tap changes the page's route parameters,
 * even if the page is already open. A notification that only arrives doesn't change the purchase on the page.
 */
export function useNamedTransaction() {
  const opening: unknown = useParams('ApproveFailedTransaction');
  const [named, setNamed] = useState(() => ({ opening, ...read() }));
  if (named.opening !== opening) setNamed({ opening, ...read() });
  return named;
}
