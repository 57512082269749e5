/*
 * Prices the deposit from the applicant's credit offer, lets them pick another amount and confirms
 * it, then moves on to `LiteOfferScreen`. On focus, the offer is fetched if it has no id yet, and
 * only then does `choice.begin` price the amount. `useAmountChoice` holds the amount and its
 * price, and `useConfirmFd` sends the amount that is current when the button is pressed.
 */
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { fetchWithRetry } from '../../../core/requests/fetchWithRetry';
import { analytics } from '../../../platform/analytics';
import { creditOffer } from '../../../shared/decision/offer/CreditOffer';
import { getCreditLimit } from '../../../shared/fd/depositFigures';
import { FdDetailsState } from '../../../shared/fd/FdDetailsState';
import { forApplicants } from '../../../shared/fd/forApplicants';
import { errorPageFor } from '../../../shared/launch/router/answers';
import { cardHoldersOffer } from '../price/PricedOffer';
import { useConfirmFd } from '../price/useConfirmFd';
import { AmountPage } from './AmountPage';
import { useAmountChoice } from './useAmountChoice';

const pageName = 'ModifyFD';

/** Lets the applicant change the deposit amount that the bank has proposed. */
function Modification() {
  const navigation = useNavigation();
  const { fdAmount, fdInterestRate, tenureYears = null } = creditOffer.useData(({ data }) => data) ?? {};
  // Falls back to the minimum deposit while no offer is loaded. `useAmountChoice` keeps only the
  // value from the first render.
  const start = fdAmount ?? FdDetailsState.config.onboarding.FD_MINIMUM;
  const choice = useAmountChoice({ start, pageName, offer: cardHoldersOffer });
  const { isBusy, confirm } = useConfirmFd({
    pageName,
    offer: cardHoldersOffer,
    goOn: () => navigation.navigate('LiteOfferScreen'),
  });

  useFocusEffect(() => {
    analytics.event('Page_ModifyFd');
    analytics.event('Onboarding_Status', { page: 'ModifyFd' });
    const begin = async () => {
      try {
        if (!creditOffer.getData()?.offerId) await fetchWithRetry(creditOffer.fetch);
        // Reads the offer again because `start` dates from the render before the fetch. Without
        // this, a freshly loaded proposal would be ignored.
        await choice.begin(creditOffer.getData()?.fdAmount ?? start);
      } catch (error) {
        // An expired session is neither reported nor shown on the error page from here.
        if (isSessionExpired(error)) return;
        sendErrorToFirebase(`Error in getCreditOffer in ${pageName}, ${error}`);
        navigation.whenFocused(() => navigation.navigate('ErrorScreen', errorPageFor(error)));
      }
    };
    begin();
  });

  // `price` is undefined until the current amount has a complete price, so no limit of an earlier
  // amount is passed on. The limit comes from the multiplier: 10,000 at 1.1 gives 11,000.
  const { price, amount } = choice;
  return (
    <AmountPage
      choice={choice}
      creditLimit={price && getCreditLimit({ amount, multiplier: price.multiplier })}
      terms={{ interestRate: fdInterestRate ?? 6.5, tenureYears }}
      isBusy={isBusy}
      onConfirm={() => confirm(amount)}
    />
  );
}

const ModifyFD = forApplicants(Modification);
export default ModifyFD;
