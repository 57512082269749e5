/*
 * Leads the applicant through two steps on one page; `fdAmountConfirmed` in the loaded offer
 * decides which one is active. While it is false, the button goes on to settle the deposit. Once
 * it is true, the same button accepts the offer through `useLiteAcceptance`. `useCreditOffer` is
 * given `take`, which checks the product, starts reading the deposit terms where they are needed
 * and logs the page.
 */
import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { getProductType } from '../../../core/helpers/product';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusedTimeout } from '../../../core/navigation/useFocusedTimeout';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { PRODUCT_CONSTANTS } from '../../../core/records/PRODUCT_CONSTANTS';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { displayInfo } from '../../../platform/displayInfo';
import { CardHoldersOffer } from '../../../shared/decision/offer/CardHoldersOffer';
import { type CreditOffer, creditOffer } from '../../../shared/decision/offer/CreditOffer';
import { readFdTerms } from '../../../shared/decision/offer/readFdTerms';
import { useCreditOffer } from '../../../shared/decision/offer/useCreditOffer';
import { forApplicants } from '../../../shared/fd/forApplicants';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { MainButton } from '../MainButton';
import { benefitsOf } from './benefitsOf';
import { LiteConsent } from './LiteConsent';
import { useLiteAcceptance } from './useLiteAcceptance';

const { banks, securedProducts } = PRODUCT_CONSTANTS;
const SCROLL_DELAY_MS = 5000;
const SCROLL_TO = 500;

/**
 * Shows the bank's offer of a card that is secured by a fixed deposit. The applicant first confirms the deposit, then
 * accepts the offer.
 */
function CardOffer() {
  const navigation = useNavigation();
  // State without a setter: product and bank are taken once, at the first render, so the page
  // stays consistent even if `GLOBAL_DATA` changes while it is open.
  const [product] = useState(GLOBAL_DATA.product);
  const [isSbm] = useState(GLOBAL_DATA.bankCode === banks.SBM);
  // Observed separately from `offer`, and null as long as the record has no rate, so the benefits
  // must cope with a missing rate.
  const interestRate = creditOffer.useData(({ data }) => data?.fdInterestRate) ?? null;
  const { isAccepting, accept } = useLiteAcceptance();
  const [hasAgreed, setHasAgreed] = useState(false);
  const scroller = useRef<ScrollView>(null);
  const [hasScrolled, setHasScrolled] = useState(false);

  // Handles its own errors, because `take` doesn't await it and a rejection would otherwise go
  // unhandled.
  async function getFdInterestAndTenure(): Promise<void> {
    try {
      await readFdTerms();
    } catch (error) {
      // An expired session ends here without an error report or the error page.
      if (isSessionExpired(error)) return;
      sendErrorToFirebase(`Error in CalculateFD V2 In Offer Screen, ${error}`);
      // Nobody waits for this request, so it can fail while another page is in front. That is why
      // the navigation goes through `whenFocused`.
      navigation.whenFocused(() => navigation.navigate('ErrorScreen'));
    }
  }

  async function take(read: CreditOffer): Promise<void> {
    // Checked first, so that for a card of another type no terms are read and no page view is
    // logged.
    if ((await getProductType()) !== 'SECURED')
      throw new Error(`The card ${product} is not secured by a fixed deposit`);
    // Not awaited, so `take` finishes without waiting for the terms. At SBM, or for another
    // product, they aren't read here at all.
    if (product === securedProducts.QVL && !isSbm) getFdInterestAndTenure();
    const page = read.fdAmountConfirmed ? 'LiteOffer2' : 'LiteOffer';
    analytics.event(`Page_${page}`);
    analytics.event('Onboarding_Status', { page });
  }
  const offer = useCreditOffer(take);
  // Without an offer, the amounts are undefined and the deposit counts as not confirmed.
  const { approvedOffer, fdAmount, fdAmountConfirmed = false } = offer ?? {};

  const scrollToGetItNow = () => {
    // Once the applicant has dragged the page, its position is left alone. With reduced motion,
    // the page jumps to the target instead of gliding there.
    if (!hasScrolled) scroller.current?.scrollTo({ y: SCROLL_TO, animated: !displayInfo.reducesMotion() });
  };
  useFocusedTimeout(SCROLL_DELAY_MS, scrollToGetItNow, offer !== undefined);

  // The multiplier is the limit divided by the deposit: a limit of 45,000 on a deposit of 50,000
  // gives 0.9. It stays undefined if either amount is missing or 0, which also rules out a
  // division by zero.
  const settleDeposit = () => {
    analytics.event('Action_LiteOfferContinue');
    if (!isSbm) return navigation.navigate('ModifyFD');
    // The bank SBM opens the deposit on its own web pages.
    navigation.navigate('SecuredOfferJourneyToBank', {
      fdInterestRate: interestRate ?? undefined,
      multiplier: approvedOffer && fdAmount ? approvedOffer / fdAmount : undefined,
    });
  };

  // At the bank SBM, the applicant must accept the terms before confirming the deposit. At other banks, they accept the
  // terms afterwards.
  const isConsentOpen = isSbm !== fdAmountConfirmed;
  // At SBM with an unconfirmed deposit, `true !== false` opens the consent, and the button waits
  // for the tick. After the confirmation, `true !== true` hides the consent, and the button is
  // ready at once. At other banks, the two cases are swapped.
  const conditionsAccepted = !isConsentOpen || hasAgreed;
  return (
    <CardHoldersOffer
      isLoading={!offer}
      limit={approvedOffer}
      benefits={benefitsOf(product, interestRate)}
      scroller={scroller}
      onScrollBeginDrag={() => setHasScrolled(true)}
      footer={
        <>
          {isConsentOpen && <LiteConsent isChecked={hasAgreed} onChecked={setHasAgreed} />}
          <MainButton
            text={fdAmountConfirmed ? 'Get Quorvel Now' : 'Continue'}
            isBusy={isAccepting}
            isReady={conditionsAccepted}
            onPress={fdAmountConfirmed ? accept : settleDeposit}
          />
        </>
      }
    >
      {fdAmount ? (
        <View style={styles.deposit}>
          <VynText color={THEME.text_body_main}>FD Amount</VynText>
          <MoneyComp amount={fdAmount} hideSuperScript size="r" />
        </View>
      ) : null}
    </CardHoldersOffer>
  );
}

const LiteOfferScreen = forApplicants(CardOffer);
export default LiteOfferScreen;

const styles = StyleSheet.create({
  deposit: {
    ...PANEL_STYLE,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: DIMENSIONS.SPACING.r,
  },
});
