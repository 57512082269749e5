/*
 * Confirms a conversion and suggests what to do next. When the page opens, it starts reading the
 * data for the suggestions without waiting for it, and NextStep draws from the shared readings
 * once the list of transactions is settled. Other eligible transactions come first; if there are
 * none, the remote configuration chooses between offers and an invitation. The confirmation
 * doesn't depend on these reads, so a failed one costs no more than a suggestion.
 */
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { httpStatusOf, showErrorToast } from '../../../core/errors/showErrorToast';
import { EventLogger } from '../../../core/logging/EventLogger';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { type ScreenNavigation, useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { EmiIllustration } from '../../../shared/emi/EmiIllustration';
import { eligibleTransactions } from '../../../shared/emi/eligibleTransactions';
import { readCreditLimitIncrease } from '../../../shared/fd/readCreditLimitIncrease';
import { cardOffers } from '../../../shared/rewards/offers/offerQueries';
import { useInvitation } from '../../../shared/rewards/referral/referralProgramme';
import { AnnouncedText } from '../../../ui/AnnouncedText';
import { ARROW_TOP, BackArrow } from '../../../ui/headers/BackArrow';
import { PageTitle } from '../../../ui/headers/PageTitle';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { EmiEligibleTransactions } from '../transactions/EmiEligibleTransactions';
import { RecommendedOffers } from './RecommendedOffers';
import { ReferralBanner } from './ReferralBanner';

/** Says that the purchase or the bill was converted to EMIs, and suggests a next step. */
export default function EmiConvertSuccess() {
  const navigation = useNavigation();
  // Each parameter may be missing: the text then speaks of a transaction, and going back leads one
  // step back.
  const { isBalance, calledFrom, redirectToMyEmi } = useParams('EmiConvertSuccess') ?? {};
  // Runs when the page opens and again if calledFrom changes. The page event is logged for one
  // origin only, while the reads are started in either case.
  useEffect(() => {
    if (calledFrom === 'EmiRepaymentScreen')
      EventLogger.pageEvent({ pageName: 'EmiConvertSuccess', calledFrom });
    readNextSteps();
  }, [calledFrom]);

  const onBackPress = () => {
    // The flag leads to the home dashboard by name, past the screens that came before this one.
    if (redirectToMyEmi) navigation.navigate('DashBoardHome');
    else navigation.goBack();
    return true;
  };

  return (
    <Screen
      navigation={navigation}
      onBackPress={onBackPress}
      statusBgColor={THEME.bg_primary_background}
      screenBgColor={THEME.bg_primary_background}
    >
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <View style={styles.bar}>
          <BackArrow icon="arrow-back" color={THEME.text_black} onPress={onBackPress} />
        </View>
        <EmiIllustration state="success" />
        <View style={styles.texts}>
          <PageTitle size="xxl" fontStyle="bold">
            Woohoo!
          </PageTitle>
          <AnnouncedText size="s" color={THEME.text_body_main}>
            {`Your ${isBalance === true ? 'Balance' : 'Transaction'} has been converted to EMI`}
          </AnnouncedText>
        </View>
        <NextStep navigation={navigation} />
      </ScrollView>
    </Screen>
  );
}

/**
 * Returns at once and leaves the reads running. Each promise has its own catch, so one failure
 * neither stops the other read nor ends as an unhandled rejection.
 */
function readNextSteps(): void {
  // Shows a toast if the backend didn't respond. Other errors are ignored, because the page is also useful without the
  // suggestions that are loaded here.
  const tell = (error: unknown) =>
    httpStatusOf(error) === undefined && showErrorToast(error, {}, 'Error in Service', 'long');
  eligibleTransactions.ensureData().catch(tell);
  // Follows the flag that NextStep uses too, so the offers are read here only if they can be
  // suggested. A failure to read the credit limit is logged without telling the customer.
  if (remoteConfigValues.showOfferOnEmiConvertSuccess) cardOffers.ensureData().catch(tell);
  else
    readCreditLimitIncrease().catch((error) =>
      sendErrorToFirebase(`Error in getCreditLimitEligibility in EmiConvertSuccess ${error}`),
    );
}

/**
 * A single array outside the component, so that the selector below returns the same value each
 * time after a failure; a new array would differ from the last one at each comparison by identity.
 * Its element type lets it stand in for a list of any kind.
 */
const none: readonly never[] = [];

/**
 * Chooses one suggestion at most. With two eligible transactions left, these are shown, and
 * neither the offers nor the invitation appear.
 */
function NextStep({ navigation }: { navigation: ScreenNavigation }) {
  // The result has three meanings: undefined while the list isn't known, empty if there is nothing
  // to convert, and otherwise the transactions.
  const list = eligibleTransactions.useData(({ data, isLoading, hasFailed }) => {
    // Comes before the look at the data, so a failed fetch counts as an empty list. The customer
    // then gets another suggestion instead of the outdated list or a lasting gap.
    if (hasFailed) return none;
    // Returns undefined while the list is refetched, because the cached list still contains the converted transaction.
    return isLoading ? undefined : data?.list;
  });
  // Called before the returns below although only the last branch uses it, because React needs the
  // same hooks in the same order at each render.
  const programme = useInvitation();
  const { convertToEmiText, emiConvertBannerText } = remoteConfigValues.emiDashboardText;

  // Shows no suggestions until the list is loaded, so that they don't change while the customer is pressing one.
  if (!list) return null;
  if (list.length > 0)
    return (
      <EmiEligibleTransactions
        data={list}
        navigation={navigation}
        popNavigation
        eligibleTransactionHeader={convertToEmiText}
      />
    );
  if (remoteConfigValues.showOfferOnEmiConvertSuccess) return <RecommendedOffers navigation={navigation} />;
  // Without a programme there is nothing left to suggest, and the page ends with the confirmation.
  if (!programme) return null;
  return (
    <View style={styles.banner}>
      <VynText size="m" fontStyle="semiBold" textAlign="left" accessibilityRole="header">
        {emiConvertBannerText}
      </VynText>
      <ReferralBanner programme={programme} navigation={navigation} />
    </View>
  );
}

/**
 * The page centres its children, so the bar takes the full container width to keep the back arrow
 * at the left edge.
 */
const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.l, paddingBottom: DIMENSIONS.SPACING.xl },
  bar: { width: DIMENSIONS.CONTAINER_WIDTH, alignItems: 'flex-start', paddingTop: ARROW_TOP },
  texts: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.s },
  banner: { gap: DIMENSIONS.SPACING.sm },
});
