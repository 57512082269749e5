/*
 * Shows the introduction slides and meanwhile finds out whether the customer can get a loan. The
 * answer comes from the route if a banner opened the page, otherwise from the loan offer. It
 * decides where both "Skip" and "Continue" lead: to the application or to the page for customers
 * without an offer.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { loanOffer } from '../../../shared/loans/loanOffer';
import { Touchable } from '../../../ui/buttons/Touchable';
import { VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { logLoanAction, logLoanPage } from '../logLoan';
import { StorySlides, slides } from './StorySlides';

const pageName = 'VynCashStory';

/**
 * Introduces loans on the card. The customer leaves the page with "Skip" or "Continue", because the back key is
 * disabled.
 */
export default function PlccStory() {
  const navigation = useNavigation();
  // Without params both values are undefined, so the page loads the offer itself.
  const { fromBanner, eligible } = useParams('PlccStory') ?? {};
  /** True if the customer can get a loan. Undefined until the offer is loaded. */
  const [isEligible, setIsEligible] = useState(fromBanner ? eligible === true : undefined);
  // Is never set back to false, so "Continue" stays when the customer swipes back from the last
  // slide.
  const [showContinueBtn, setShowContinueBtn] = useState(false);
  // Compares with undefined, because false is a known answer: the customer can't get a loan.
  const isLoading = isEligible === undefined;
  useEffect(() => logLoanPage(pageName), []);
  useEffect(() => {
    // The initial state already holds the banner's answer. A banner that leaves out `eligible`
    // counts as not eligible.
    if (fromBanner) return;
    // A failed request also counts as not eligible. The customer then reaches NonEligiblePlScreen,
    // which requests the offer again and can show an error with a retry.
    loanOffer.fetch().then(
      (offer) => setIsEligible(offer.eligible),
      () => setIsEligible(false),
    );
  }, [fromBanner]);

  // Returns the press handler for one button. The two buttons differ only in the action that is
  // logged.
  const leave = (action: 'SkipStory' | 'Continue') => () => {
    logLoanAction(pageName, action);
    // Replaces this page, so that the back button doesn't open the introduction again.
    navigation.replace(isEligible ? 'StartLoanApplication' : 'NonEligiblePlScreen');
  };
  // "Skip" is disabled while the offer is loading, because leave would treat the undefined answer
  // as not eligible.
  return (
    <Screen
      navigation={navigation}
      onBackPress={() => true}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.tabs_top_primary}
      hasSafeArea
      footer={
        showContinueBtn && (
          <VynButton
            text="Continue"
            type={isLoading ? VynButtonTypes.LOADING : undefined}
            color={THEME.bg_white}
            textColor={THEME.tabs_top_primary}
            onPress={leave('Continue')}
          />
        )
      }
    >
      <View style={styles.top}>
        <Touchable
          label="Skip"
          disabled={isLoading}
          state={{ busy: isLoading }}
          onPress={leave('SkipStory')}
          style={styles.skip}
        >
          <VynText fontStyle="semiBold" color="white" style={isLoading && styles.waiting}>
            Skip
          </VynText>
        </Touchable>
      </View>
      <StorySlides
        onSlide={(index) => {
          // With four slides, this is index 3.
          if (index === slides.length - 1) setShowContinueBtn(true);
        }}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', justifyContent: 'flex-end', paddingHorizontal: DIMENSIONS.SPACING.r },
  skip: { minHeight: 44, minWidth: 64, alignItems: 'center', justifyContent: 'center' },
  waiting: { opacity: 0.5 },
});
