import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { activationTitle } from './offerActivationCTAText';
import type { useStoreOffers } from './useStoreOffers';

interface OfferActivationComponentProps {
  offers: ReturnType<typeof useStoreOffers>;
  isLoading: boolean;
  pressAction: () => void;
}

/** Shows the button that activates a store's exclusive offer, or the reason why the offer can't be activated. */
export function OfferActivationComponent({ offers, isLoading, pressAction }: OfferActivationComponentProps) {
  const { state, canActivate, hasFailed, checkStatus } = offers;
  if (hasFailed && !state) return <VynButton text="Retry" onPress={checkStatus} />;
  // The button needs both the state of the offer and the offer itself, which come from two requests.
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
