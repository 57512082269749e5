/*
 * Shows the bank's credit offer with its benefits and lets the customer accept it.
 * `useCreditOffer` supplies the limit, and `useAcceptance` supplies the action and its progress;
 * the page stays in loading until the offer is there, and again while it is being accepted.
 */
import { useEffect, useState } from 'react';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { analytics } from '../../../platform/analytics';
import { type Benefit, CardHoldersOffer } from '../../../shared/decision/offer/CardHoldersOffer';
import { useAcceptance } from '../../../shared/decision/offer/useAcceptance';
import { useCreditOffer } from '../../../shared/decision/offer/useCreditOffer';
import { MigrationCheckBox, migrationTerms } from './MigrationCheckBox';
import { TwoButtonContainer } from './TwoButtonContainer';

const benefits: readonly Benefit[] = [
  {
    icon: 'credit-card',
    text: 'No membership fees',
    subText2: 'You don’t pay any membership fee for this card.',
  },
  {
    icon: 'insert-chart',
    text: 'Pay in EMIs',
    subText2: 'Convert purchases to EMIs and manage your EMIs in the app.',
  },
  {
    icon: 'redeem',
    text: 'Points never expire',
    subText2: '5X on the categories that you use most.',
  },
  {
    icon: 'lock',
    text: 'Card lock',
    subText2: 'Lock or unlock your card instantly.',
  },
];

/** Page with the bank's credit offer for a new card holder. */
export default function PersonalizedCardScreenOne() {
  const offer = useCreditOffer();
  const { isAccepting, accept } = useAcceptance();
  // Matters only if there are migration terms. With terms and no tick, `hasAgreed ||
  // !migrationTerms()` is false, which greys out the button; a tick makes it true and enables it.
  // Without terms no checkbox appears, and the button is enabled from the start.
  const [hasAgreed, setHasAgreed] = useState(false);

  // Sent once per mount, without waiting for the offer to load.
  useEffect(() => {
    analytics.event('Page_Offer');
    analytics.event('Onboarding_Status', { page: 'Offer' });
    postHogCapture.screen({ pageName: 'Page_Offer' });
  }, []);

  return (
    <CardHoldersOffer
      isLoading={isAccepting || !offer}
      limit={offer?.approvedOffer}
      benefits={benefits}
      footer={
        <>
          <MigrationCheckBox isChecked={hasAgreed} setChecked={setHasAgreed} />
          <TwoButtonContainer
            disabled={hasAgreed || !migrationTerms()}
            onPress={accept}
            primaryText="Get Quorvel Now"
          />
        </>
      }
    />
  );
}
