import { useEffect, useState } from 'react';
import { getExpiryTime } from '../../../shared/rewards/deals/dealTimes';
import { useDealCountdown } from '../../../shared/rewards/deals/useDealCountdown';
import { OfferTimeRow } from './OfferTimeRow';

interface ActivatedRowProps {
  /** When the offer ends, as the backend writes it. */
  expiry: unknown;
  onEnd: () => void;
}

/** Counts down until the offer ends. */
export function ActivatedRow({ expiry, onEnd }: ActivatedRowProps) {
  const [total] = useState(() => getExpiryTime(expiry));
  const secondsLeft = useDealCountdown(total, total > 0, onEnd);
  useEffect(() => {
    if (total === 0) onEnd();
  }, [total, onEnd]);
  return <OfferTimeRow text="Offer Activated" secondsLeft={secondsLeft} />;
}
