/*
 * Presents an approved card and lets the applicant accept it. The route parameters supply the
 * offer; the limit taken from them decides whether the page shows its content or moves on to the
 * error page. On focus, the page reports the approval, marks the session as eligible and requests
 * the card offers. Accepting runs as a task whose busy state puts the whole screen into loading,
 * and `takeOffer` decides where the flow goes next.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { httpStatusOf } from '../../../core/errors/showErrorToast';
import { logAppsFlyerEvent } from '../../../core/logging/logAppsFlyerEvent';
import { postHogCapture } from '../../../core/logging/postHogCapture';
import { sendErrorToFirebase } from '../../../core/logging/sendErrorToFirebase';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useTask } from '../../../core/navigation/useTask';
import { GLOBAL_DATA } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { attribution } from '../../../platform/attribution';
import { limitOf } from '../../../shared/decision/limitOf';
import { AnimatingQuorvel } from '../../../shared/decision/offer/AnimatingQuorvel';
import { takeOffer } from '../../../shared/decision/offer/takeOffer';
import { cardOffers } from '../../../shared/rewards/offers/offerQueries';
import { callBot } from '../../../shared/support/callBot';
import { ContinueUPI } from '../../../shared/upi/openDashboard/ContinueUPI';
import { BrandAndBankFooter } from '../../../ui/branding/BrandAndBankFooter';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { VynButton } from '../../../ui/buttons/VynButton';
import { MoneyComp } from '../../../ui/money/MoneyComp';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, PANEL_STYLE, SCREEN_HEIGHT, SCREEN_WIDTH, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { BrandOffers, CardFeatures, Reviews } from './offerSections';

const pageName = 'Page_OfferMade';

/** Page with the approved card, its credit limit and its features. The applicant can accept the offer here. */
export default function DirectOfferScreen() {
  const navigation = useNavigation();
  // The fallback to an empty object keeps the destructuring from throwing when the route has no
  // parameters.
  const { data, allowChangeAddressValue, isMigration } = useParams('DirectOfferScreen') ?? {};
  const limit = limitOf(data);
  const { isBusy, run } = useTask();

  useFocusEffect(() => {
    analytics.event('Conv_ApplicationApproved');
    attribution.event(`af_final_offer_${GLOBAL_DATA.bankCode}`);
    // Compares with undefined, so a limit of 0 would not count as missing. The return must stay:
    // without it, the events below would carry no value, and the session would be marked as
    // eligible without an offer. Until the error page opens, `isLoading` covers the empty limit.
    if (limit === undefined) {
      navigation.navigate('ErrorScreen');
      return;
    }
    // Customers who move from an older card are left out of this approval event; the other events
    // are sent for them too.
    if (!isMigration) logAppsFlyerEvent('QVD_APPROVED_UNSECURED');
    analytics.event(pageName, { OfferValue: limit });
    analytics.event('Onboarding_Status', { page: 'OfferMade' });
    postHogCapture.screen({ pageName, OfferValue: limit });
    GLOBAL_DATA.eligible = true;
    // Runs in the background: the page neither waits for the result nor reads it here, and a
    // failure is only reported, so the applicant can still accept the card.
    cardOffers.fetch().catch((error) => {
      // An expired session is not reported as an error of this request.
      if (isSessionExpired(error)) return;
      // Undefined when the error carries no HTTP status. The report then contains the error
      // itself; otherwise, for example after a 503, it contains just the status.
      const status = httpStatusOf(error);
      sendErrorToFirebase(
        status === undefined
          ? `Error in getVisaOffers in OffersScreen ${error}`
          : `Response in getVisaOffers in OffersScreen ${status}`,
      );
    });
  });

  const take = () =>
    run(async () => {
      analytics.event('Action_GetQuorvelLite');
      postHogCapture.tocuhEvent({ action: 'Action_GetQuorvel', pageName });
      // Returning the promise keeps the task running until `takeOffer` settles, and so keeps the
      // screen in loading. `Boolean` turns a missing parameter into false.
      return takeOffer(navigation, Boolean(allowChangeAddressValue));
    });

  return (
    <Screen
      navigation={navigation}
      onBackPress={() => true}
      isLoading={isBusy || limit === undefined}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      footer={
        <>
          <VynButton text="Get Quorvel" onPress={take} />
          <ContinueUPI />
          <UnderlineButton
            text="Need help?"
            onPress={() => callBot(navigation, { calledFrom: 'offersScreen' })}
          />
        </>
      }
    >
      <ScrollView tabIndex={0}>
        <View style={styles.head}>
          <VynText size="xxl" fontStyle="bold" color="white" accessibilityRole="header">
            Congratulations!
          </VynText>
          <VynText size="s" color="white">
            {isMigration ? 'You have unlocked a feature packed Quorvel' : 'Your metal Quorvel is Approved'}
          </VynText>
          <View style={styles.card}>
            <AnimatingQuorvel />
          </View>
        </View>
        <View style={styles.body}>
          <View style={styles.limit}>
            <VynText color={THEME.text_body_main}>Approved Limit</VynText>
            <MoneyComp amount={limit} hideSuperScript size="t36" />
          </View>
          <CardFeatures />
          <BrandOffers />
          <Reviews />
          <VynText size="s" fontStyle="semiBold">
            Millions of people use Quorvel. Join the family!
          </VynText>
          <BrandAndBankFooter />
        </View>
      </ScrollView>
    </Screen>
  );
}

/**
 * Used twice with opposite signs: the coloured head gets 48 of extra space at its end, and the
 * body moves up by 48, so the limit panel overlaps the head without covering the card picture.
 * Change both through this constant.
 */
const HEAD_END = 48;
const styles = StyleSheet.create({
  head: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    paddingTop: DIMENSIONS.SPACING.xl,
    paddingBottom: HEAD_END,
    backgroundColor: THEME.tabs_top_primary,
  },
  card: { width: SCREEN_WIDTH, height: SCREEN_HEIGHT * 0.32 },
  body: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.xl,
    marginTop: -HEAD_END,
    paddingBottom: DIMENSIONS.SPACING.l,
  },
  limit: { ...PANEL_STYLE, alignItems: 'center', padding: DIMENSIONS.SPACING.r },
});
