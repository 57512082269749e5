/*
 * Shows the offer for a new credit limit and leads the customer through accepting or declining it.
 * The offer, the survey and the progress of the request come from the `useIncreaseLimit` store,
 * while the current limit comes from the session; the page itself only remembers the checkbox, the
 * terms drawer and whether it has been shown before. Accepting requires the ticked checkbox and
 * ends in the success sheet. Leaving goes through `onBackHandler`, which may open the survey
 * first.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { approvedLimitOf, isLowerLimit, lastDayOf } from '../../../shared/card/limit/limitOffer';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { tinted, VynButton, VynButtonTypes } from '../../../ui/buttons/VynButton';
import { SquareCheckBox } from '../../../ui/forms/SquareCheckBox';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { CliFaq } from './CliFaq';
import { IncreaseLimitCard } from './IncreaseLimitCard';
import { LimitIncreasedDrawer } from './LimitIncreasedDrawer';
import { LimitTermsDrawer } from './LimitTermsDrawer';
import { NoLimitOffer } from './NoLimitOffer';
import { SurveyDrawer } from './SurveyDrawer';
import { useIncreaseLimit } from './useIncreaseLimit';

/**
 * Page with the offer for a new credit limit. The customer accepts the offer and its terms, or declines it and is asked
 * for the reason.
 */
export default function IncreaseLimit() {
  const navigation = useNavigation();
  const calledFrom = useParams('IncreaseLimit')?.calledFrom;
  const limit = useIncreaseLimit();
  // Null if the limit is unknown. The selector makes the page render again when the limit in the
  // session changes, so the success sheet can show the new limit from here.
  const presentLimit = useSession((data) => data.cardLimit[0]);
  const [acceptTAndC, setAcceptTAndC] = useState(false);
  const [showTAndC, setShowTAndC] = useState(false);
  const [hasBeenSeen, setHasBeenSeen] = useState(false);

  // The arrow function has no braces, so the result of `open` goes to React, which runs a returned
  // function as the cleanup when the page unmounts. The empty list makes this happen once per
  // mount.
  useEffect(() => useIncreaseLimit.getState().open(), []);
  useFocusEffect(() => {
    analytics.event('Page_IncreaseLimit');
    // If a push notification ("PN") has opened this page, the offer is loaded again each time the customer returns to
    // the page. `limit.open` loads the offer the first time.
    if (hasBeenSeen && calledFrom === 'PN') limit.checkForCLIEligibility();
    // Set after the check above, so that the first focus doesn't load the offer a second time
    // alongside `open`.
    setHasBeenSeen(true);
  });

  const { surveyData, increaseLimitData } = limit;
  // Null means that there is no offer to accept. The footer, the card and the survey all depend on
  // this.
  const approvedLimit = approvedLimitOf(increaseLimitData);
  // Once the session has the new limit, `formerLimit` keeps the comparison meaningful: the card
  // still compares 150000 with 200000 instead of 200000 with itself. If both are null, the current
  // limit is unknown and the terms drawer uses the neutral wording.
  const currentLimit = limit.formerLimit ?? presentLimit;
  const expiry = lastDayOf(increaseLimitData);
  // Returns true to report that the back press has been handled.
  const onBack = () => {
    navigation.pop();
    return true;
  };
  /** If the customer leaves without accepting the new limit, asks for the reason. The customer is asked only once. */
  const onBackHandler = () => {
    const isAsked = surveyData && approvedLimit !== null && !limit.hasUserClickedSurvey;
    // While the page is loading, the customer can leave at once, even if an earlier offer and the
    // survey are already there.
    if (limit.showLoader || !isAsked) return onBack();
    limit.toggleModal(true);
    return true;
  };
  // The customer may have left the page while the answer was being sent. The focus check after
  // `await` keeps `pop` from closing a different page.
  const submitSurvey = async (reasonId: string, text: string) => {
    await limit.submitSurvey(reasonId, text);
    if (navigation.isFocused()) onBack();
  };
  // Builds a handler that closes the success sheet before it navigates, so that the sheet's state
  // isn't left open in the store, which exists outside of this page.
  const leaveFor = (open: () => void) => () => {
    limit.closeLimitIncreased();
    open();
  };

  // `false` without an offer, so neither button is shown. The accept button is disabled until the
  // box is ticked and while a request is running. The second button opens the survey if there is
  // one and otherwise leaves the page, so a missing survey doesn't stop the customer from
  // declining.
  const footer = approvedLimit !== null && (
    <>
      <View style={styles.terms}>
        <SquareCheckBox
          label="I agree to the Terms & Conditions"
          isChecked={acceptTAndC}
          onChange={setAcceptTAndC}
          CheckBoxStyle={styles.box}
        />
        <VynText>I agree to the </VynText>
        <UnderlineButton text="Terms & Conditions" onPress={() => setShowTAndC(true)} />
      </View>
      <VynButton
        text="Accept new limit"
        type={acceptTAndC ? VynButtonTypes.ACTIVE : VynButtonTypes.INACTIVE}
        disabled={!acceptTAndC || limit.isAccepting}
        loading={limit.isAccepting}
        onPress={() => limit.updateCreditLimit(acceptTAndC)}
      />
      <VynButton
        text={limit.CTAText}
        {...tinted}
        disabled={limit.isAccepting}
        onPress={() => (surveyData ? limit.toggleModal(true) : onBack())}
      />
    </>
  );

  // The success sheet compares the session's limit, which is the new one by then, with the former
  // limit: 200000 < 150000 is false, so it mentions the upgrade. Without a former limit the
  // comparison is with 0, so the new limit doesn't count as lower.
  return (
    <Screen
      navigation={navigation}
      onBackPress={onBackHandler}
      isLoading={limit.showLoader}
      onLoadingBack={onBackHandler}
      screenBgColor={THEME.bg_primary_background}
      footer={footer}
    >
      <CommonHeader text="Credit limit" onBackPress={onBackHandler} />
      <ScrollView contentContainerStyle={styles.page}>
        {approvedLimit === null ? (
          <NoLimitOffer hasFailed={limit.hasFailed} onRetry={limit.checkForCLIEligibility} />
        ) : (
          <IncreaseLimitCard currentLimit={currentLimit} newLimit={approvedLimit} expiry={expiry} />
        )}
        <CliFaq />
      </ScrollView>
      <LimitTermsDrawer
        isVisible={showTAndC}
        isIncrease={approvedLimit !== null && currentLimit !== null && approvedLimit >= currentLimit}
        closeModal={() => setShowTAndC(false)}
      />
      {surveyData && (
        <SurveyDrawer
          data={surveyData}
          toggleModal={limit.toggleModal}
          onSubmit={submitSurvey}
          isVisible={limit.showFeedbackModal}
          // The drawer's text about the expiry date only fits a higher limit.
          expiryDate={isLowerLimit(approvedLimit, currentLimit) ? '' : expiry}
        />
      )}
      <LimitIncreasedDrawer
        isVisible={limit.showLimitIncreased}
        limit={presentLimit ?? 0}
        isLower={presentLimit !== null && presentLimit < (limit.formerLimit ?? 0)}
        onLeave={leaveFor(onBack)}
        onExploreOffers={leaveFor(() => navigation.navigate('Rewards'))}
        onReconfirm={leaveFor(() => navigation.replace('QuorvelControls'))}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingVertical: DIMENSIONS.SPACING.l,
  },
  terms: { flexDirection: 'row', alignItems: 'center' },
  box: { marginRight: DIMENSIONS.SPACING.sm },
});
