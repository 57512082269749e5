import { type ComponentType, useState } from 'react';
import { FD_OFFER_DATA } from '../../core/records/FD_OFFER_DATA';
import { GLOBAL_DATA } from '../../core/session/GLOBAL_DATA';
import { Detour, type DetourProps } from '../../ui/Detour';

/** Where somebody goes for whom a step isn't, or not yet; undefined: it is. */
type Elsewhere = () => DetourProps | undefined;

/** Without an approved offer the router knows how the application stands. */
export const needsOffer: Elsewhere = () => (FD_OFFER_DATA.offerId ? undefined : { backTo: 'StatusScreen' });

/** The offer page loads what the bank offers to the card holder to be. */
export const needsCardHoldersOffer: Elsewhere = () => {
  const { offerId, fdAmount, cardLimit } = GLOBAL_DATA;
  return offerId[0] && fdAmount[0] && cardLimit[0] ? undefined : { to: 'LiteOfferScreen' };
};

/**
 * For the steps of an application. A message may name one to anybody: whoever has the card already goes home. That is
 * asked once, as the page opens: what it does itself may change the answer.
 */
export const forApplicants = (Step: ComponentType, elsewhere?: Elsewhere) =>
  function ApplicantsStep() {
    const [detour] = useState(() => {
      const { cardToken, isMigrationFlow } = GLOBAL_DATA;
      return cardToken && !isMigrationFlow ? ({ backTo: 'HomeScreen' } as const) : elsewhere?.();
    });
    return detour ? <Detour {...detour} /> : <Step />;
  };
