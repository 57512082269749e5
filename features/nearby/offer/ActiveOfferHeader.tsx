/*
 * Connects the shared active offer to a countdown banner. While the offer runs, pressing the
 * banner opens the timer page. When the countdown ends, `endActiveOffer` is called.
 */
import { useNavigation } from '../../../core/navigation/useNavigation';
import { endActiveOffer, useActiveOffer } from '../../../shared/nearby/activeOffer';
import type { Shop } from '../../../shared/nearby/Shop';
import { StoreLogo } from '../../../shared/nearby/StoreLogo';
import { ActivateBanerWithTimer } from '../../../shared/rewards/deals/ActivateBanerWithTimer';
import { getExpiryTime } from '../../../shared/rewards/deals/dealTimes';

/** Shows the offer that the customer has activated, with a countdown. Renders nothing if no offer is active. */
export function ActiveOfferHeader() {
  const shop = useActiveOffer();
  // The expiry is the key, so an offer with another expiry mounts a new banner. Without the key,
  // the banner would be reused and could keep the countdown state of the previous offer.
  return shop ? <RunningOffer key={shop.exclusiveOfferExpiry} shop={shop} /> : null;
}

function RunningOffer({ shop }: { shop: Shop }) {
  const navigation = useNavigation();
  return (
    <ActivateBanerWithTimer
      logo={<StoreLogo url={shop.merchantLogoUrl} categoryCode={shop.categoryCode} size={40} />}
      merchantName={shop.merchantName}
      totalTimeInSeconds={getExpiryTime(shop.exclusiveOfferExpiry)}
      format="MS"
      onPress={() => navigation.navigate('OfferTimer')}
      onTimerEnd={endActiveOffer}
    />
  );
}
