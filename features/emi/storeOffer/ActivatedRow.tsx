import { getExpiryTime } from '../../../shared/rewards/deals/dealTimes';
import { useCountdown } from '../../../ui/useCountdown';
import { OfferTimeRow } from './OfferTimeRow';

interface ActivatedRowProps {
  /** Time when the store offer ends, as the backend formats it. */
  expiry: unknown;
  onEnd: () => void;
}

export function ActivatedRow({ expiry, onEnd }: ActivatedRowProps) {
  const { left } = useCountdown(getExpiryTime(expiry), { onEnd });
  return <OfferTimeRow text="Offer Activated" secondsLeft={left} />;
}
