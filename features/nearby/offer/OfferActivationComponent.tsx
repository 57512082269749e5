import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { activationTitle } from './offerActivationCTAText';
import type { useStoreOffers } from './useStoreOffers';

interface OfferActivationComponentProps {
  offers: ReturnType<typeof useStoreOffers>;
  isLoading: boolean;
  pressAction: () => void;
}

/** Activates the shop's exclusive offer, or says why that can't be done. */
export function OfferActivationComponent({ offers, isLoading, pressAction }: OfferActivationComponentProps) {
  const { state, canActivate, hasFailed, checkStatus } = offers;
  if (hasFailed && !state) return <VynButton text="Retry" onPress={checkStatus} />;
  // Both answers are needed: how the offer stands, and which one it is.
  if (isLoading || !state || offers.isLoading)
    return <VynButton text="Loading" type={VynButtonTypes.LOADING} />;
  return (
    <VynButton
      text={activationTitle(state)}
      type={canActivate ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
      numberOfLines={2}
      onPress={pressAction}
    />
  );
}
