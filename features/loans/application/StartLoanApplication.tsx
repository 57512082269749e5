/*
 * Loads the loan offer, turns away customers without a usable one, and then shows the component
 * for the current step. The work is split in two so that useLoanApplication first runs when a plan
 * exists. It keeps the step and the answers above the step components, which come and go.
 */
import { useEffect, useState } from 'react';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { type LoanOffer, type LoanPlan, loanOffer } from '../../../shared/loans/loanOffer';
import { Redirect } from '../../../ui/Redirect';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { BankSelection } from './BankSelection';
import { LoanAmount } from './LoanAmount';
import { LoanConfirmation } from './LoanConfirmation';
import { interestOf } from './LoanTerms';
import { TenureInput } from './TenureInput';
import { useLoanApplication } from './useLoanApplication';

/** Guides the customer through a loan application, from the amount to the confirmation. */
export default function StartLoanApplication() {
  const navigation = useNavigation();
  /**
   * Loan offer that was loaded when the application started. Later refetches don't change it. Undefined while the offer
   * is loading, null if it couldn't be loaded.
   */
  const [offer, setOffer] = useState<LoanOffer | null>();
  useEffect(() => {
    // An expired session leaves the offer undefined, so the loading screen stays instead of a
    // redirect to the page for ineligible customers.
    loanOffer.fetch().then(setOffer, (error) => {
      if (!isSessionExpired(error)) setOffer(null);
    });
  }, []);

  if (offer === undefined) return <ScreenWithHeader navigation={navigation} title="VynCash" isLoading />;
  // Covers a failed request, an ineligible customer and an offer without a plan.
  if (!offer?.eligible || !offer.plan) return <Redirect to="NonEligiblePlScreen" />;
  // Repeating the checked plan gives the object a type in which it is required.
  return <Application offer={{ ...offer, plan: offer.plan }} />;
}

function Application({ offer }: { offer: LoanOffer & { plan: LoanPlan } }) {
  const navigation = useNavigation();
  const { plan } = offer;
  const application = useLoanApplication(plan);
  const { step, terms, setStep } = application;
  if (step === 'tenure') return <TenureInput application={application} interest={interestOf(plan)} />;
  if (step === 'confirmation' && terms)
    return <LoanConfirmation plan={plan} terms={terms} onBack={() => setStep('account')} />;
  // A confirmation without terms falls back to choosing the account.
  if (step === 'account' || step === 'confirmation') return <BankSelection application={application} />;
  return (
    <LoanAmount
      application={application}
      offer={offer}
      onBack={() => navigation.navigate('PrimaryControls')}
    />
  );
}
