import { getExpiryTime } from '../../../shared/rewards/deals/dealTimes';
import { useCountdown } from '../../../ui/useCountdown';
import { OfferTimeRow } from './OfferTimeRow';

interface ActivatedRowProps {
  /** When the offer ends, as the backend writes it. */
  expiry: unknown;
  onEnd: () => void;
}

/** Counts down until the offer ends. */
export function ActivatedRow({ expiry, onEnd }: ActivatedRowProps) {
  const { left } = useCountdown(getExpiryTime(expiry), { onEnd });
  return <OfferTimeRow text="Offer Activated" secondsLeft={left} />;
}
