import { getExpiryTime } from '../../../shared/rewards/deals/dealTimes';
import { useCountdown } from '../../../ui/useCountdown';
import { OfferTimeRow } from './OfferTimeRow';

interface ActivatedRowProps {
  /** End of the offer, in the backend's format. */
  expiry: unknown;
  onEnd: () => void;
}

/** Shows a countdown until the offer ends. */
export function ActivatedRow({ expiry, onEnd }: ActivatedRowProps) {
  const { left } = useCountdown(getExpiryTime(expiry), { onEnd });
  return <OfferTimeRow text="Offer Activated" secondsLeft={left} />;
}
