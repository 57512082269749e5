import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { activationTitle } from './offerActivationCTAText';
import type { useStoreOffers } from './useStoreOffers';

interface OfferActivationComponentProps {
  offers: ReturnType<typeof useStoreOffers>;
  isLoading: boolean;
  pressAction: () => void;
}

/**
 * Button that activates a store's exclusive offer. If that isn't possible, the button is disabled and its text says
 * why.
 */
export function OfferActivationComponent({ offers, isLoading, pressAction }: OfferActivationComponentProps) {
  const { state, canActivate, hasFailed, checkStatus } = offers;
  if (hasFailed && !state) return <VynButton text="Retry" onPress={checkStatus} />;
  // Shows a spinner until both requests have ended: one for the store's offers, one for the state of the exclusive
  // offer.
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
