/*
 * Renders the card tab as one scrolling column and decides which sections, offer rows and banners
 * a customer gets, from the session, the feature list, the limit offer and whether the customer is
 * the main holder. Focus loads what is missing, while a pull first invalidates cached data and
 * then loads again. Route params can ask the details section to show or copy the card details, and
 * the section's `onDone` clears them through a new navigation to the same route. State that
 * several children share, such as the VynCash flag, comes from `useCardTab`.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { amplitudeEvents, amplitudeLogEvent } from '../../../core/logging/amplitudeLogEvent';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { useObserved } from '../../../core/records/observable';
import { useIsMainHolder } from '../../../core/session/cardHolder';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { analytics } from '../../../platform/analytics';
import { FEATURES_CONFIG_DATA } from '../../../shared/card/FEATURES_CONFIG_DATA';
import { approvedLimitOf, isLowerLimit, limitOffer } from '../../../shared/card/limit/limitOffer';
import { hasFeature } from '../../../shared/card/manage/eligibilities';
import { invalidateBill, refetchStaleBill } from '../../../shared/cardBill/refetchBill';
import { QuickControls } from '../../../shared/controls/quick/QuickControls';
import { useQuickControls } from '../../../shared/controls/quick/useQuickControls';
import { useControlsCheck } from '../../../shared/controls/useControlsCheck';
import { emiSummary } from '../../../shared/emi/emiSummary';
import { familyList } from '../../../shared/family/familyList';
import { deposits } from '../../../shared/fd/deposits';
import { disputes, isActive } from '../../../shared/transactions/disputes';
import { RupayActivationBanner } from '../../../shared/upi/rupay/RupayActivationBanner';
import { BasicScreen } from '../../../ui/BasicScreen';
import { PullToRefresh } from '../../../ui/PullToRefresh';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { CardControlsBanner } from '../banners/CardControlsBanner';
import { LiteBanner } from '../banners/LiteBanner';
import { loadSubscriptions } from '../banners/loadSubscriptions';
import { MetalUpgradeBanner } from '../banners/MetalUpgradeBanner';
import { MigrationBannerForFamily } from '../banners/MigrationBannerForFamily';
import { MyFamilyBanner } from '../banners/MyFamilyBanner';
import { PersonalLoanBanner } from '../banners/PersonalLoanBanner';
import { RentBanner } from '../banners/RentBanner';
import { SubscriptionBanner } from '../banners/SubscriptionBanner';
import { TokenBanner } from '../banners/TokenBanner';
import { VynTripsBanner } from '../banners/VynTripsBanner';
import { DisputesCard } from '../limit/DisputesCard';
import { ManageList } from '../manage/ManageList';
import { CardDetailsSection } from './details/CardDetailsSection';
import { useShownCard } from './details/useShownCard';
import { EmiSection } from './EmiSection';
import { LastBillSection } from './LastBillSection';
import { OfferRow } from './OfferRow';
import { useCardTab } from './useCardTab';

/**
 * Goes into both log entries for the VynCash press. The event sent on focus has a name of its own.
 */
const pageName = 'DashboardMyQuorvel';

/** Card tab, with the customer's card, its controls and features such as EMIs and family cards. */
export default function PrimaryControls() {
  const navigation = useNavigation();
  const params = useParams('PrimaryControls');
  const isFocused = useIsFocused();
  const tab = useCardTab();
  const card = useShownCard();

  const isMainHolder = useIsMainHolder();
  // The same flag gates the deposits request on focus, the one after a pull and `LiteBanner`, so
  // the three can't disagree.
  const hasDeposits = useSession((data) => data.product) === 'QVL';
  const newLimit = limitOffer.useData(({ data }) => approvedLimitOf(data));
  // Compared with `null` and not tested for truthiness, so an approved limit of 0 would still
  // count as an offer.
  const hasLimitOffer = newLimit !== null;
  const currentLimit = useSession((data) => data.cardLimit[0]);
  // Chooses only the icon and title of the offer row; a press leads to the same page either way.
  const isLower = isLowerLimit(newLimit, currentLimit);
  // `useObserved` stands before the `&&` so that the hook runs on every render. Behind
  // `isMainHolder` it would be skipped for other holders, and React's order of hooks would break
  // when that value changes.
  const hasEmis = useObserved(() => hasFeature('EMI')) && isMainHolder;
  // `hasFeature` is asked only once the first entry of `featuresConfig` is no longer null.
  const hasTrips = useObserved(
    () => FEATURES_CONFIG_DATA.featuresConfig[0] !== null && hasFeature('TRIP_MODE'),
  );

  // Undefined while there is no disputes data, which `DisputesCard` can tell apart from 0, the
  // count when none is active.
  const activeDisputes = disputes.useData(({ data }) => data?.filter(isActive).length);

  useControlsCheck();
  useFocusEffect(() => {
    analytics.event('Page_MyQuorvel');
    tab.getLastBillStatusCo();
    refetchStaleBill();
    disputes.fetchIfNeeded();
    // The steps above run for every holder. The limit offer and the family list below are
    // requested for the main holder only.
    if (!isMainHolder) return;
    tab.getIncreaseLimitDataApiCall();
    // Loads the family list here too, because a link can open this tab before the home tab, which usually loads the
    // list.
    familyList.fetchIfNeeded();
  });
  // Data is only fetched while this tab is focused, because the tab stays mounted below the login pages after the
  // session has ended.
  useEffect(() => {
    // Both values are dependencies, so the request starts whichever of them turns true last, for
    // example when the product becomes known after the tab got focus.
    if (isFocused && hasDeposits) deposits.fetchIfNeeded();
  }, [isFocused, hasDeposits]);
  useEffect(() => {
    // Kept apart from the deposits effect, so a change of `hasEmis` doesn't ask for deposits
    // again.
    if (isFocused && hasEmis) emiSummary.fetchIfNeeded();
  }, [isFocused, hasEmis]);

  const onRefresh = () => {
    invalidateBill();
    // Has to come before the `fetchIfNeeded` calls below, which might otherwise be content with
    // the data they already hold. Both queries are invalidated for everyone, but each is requested
    // again only under its own flag.
    for (const query of [emiSummary, deposits]) query.invalidate();
    tab.getLastBillStatusCo();
    if (hasEmis) emiSummary.fetchIfNeeded();
    if (hasDeposits) deposits.fetchIfNeeded();
    loadSubscriptions();
    // `getState()` reaches the store without subscribing to it, so a changed control doesn't
    // render the whole tab again. Without a card there are no controls to read.
    if (card) useQuickControls.getState().getNewAllControls(card);
  };

  // The action name is written out in both log calls, so a change of it has to be made twice.
  const openVynCash = () => {
    EventLogger.actionEvent({ pageName, action: 'VynCashBannerClick' });
    amplitudeLogEvent(amplitudeEvents.VYNCASH_APPLICATION_FLOW, {
      screen_name: pageName,
      action_name: 'VynCashBannerClick',
    });
    navigation.navigate('PlccStory', { eligible: true, fromBanner: true });
  };

  // A wish counts only while the tab has focus and the param is exactly `true`; a missing param
  // asks for nothing.
  const request = {
    copies: isFocused && params?.autoCopyCardDetails === true,
    shows: isFocused && params?.cardDetailsShow === true,
    // Setting both params back to false lets the same link work again: the next one changes a
    // param from false to true, whereas a param left at true would look the same as before.
    onDone: () =>
      navigation.navigate('PrimaryControls', { autoCopyCardDetails: false, cardDetailsShow: false }),
  };

  // `QuickControls` has the network as its key, so another network mounts it afresh instead of
  // reusing the component state of the former card. The VynCash row needs `!hasLimitOffer`, so at
  // most one of the two offer rows appears. `ManageList` and `PersonalLoanBanner` both get the
  // setter behind `showVynCashBanner`.
  return (
    <BasicScreen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.featured_card_bg}
    >
      <ScrollView refreshControl={<PullToRefresh onRefresh={onRefresh} />}>
        <View style={styles.header}>
          <VynText size="r" fontStyle="bold" color="white" accessibilityRole="header">
            My card
          </VynText>
        </View>
        <CardDetailsSection card={card} request={request} />
        <RupayActivationBanner />
        <View style={styles.sections}>
          {card && <QuickControls key={card.network} card={card} />}
          {hasLimitOffer && (
            <OfferRow
              icon={isLower ? 'arrow-downward' : 'arrow-upward'}
              title={isLower ? 'The bank wants to lower your credit limit' : 'You have a credit limit offer'}
              text="See the new credit limit and decide if you want it"
              onPress={() => navigation.navigate('IncreaseLimit')}
            />
          )}
          {tab.showVynCashBanner && !hasLimitOffer && (
            <OfferRow
              icon="redeem"
              title="VynCash"
              text="Take a loan on your card. The money goes to your bank account."
              onPress={openVynCash}
            />
          )}
          <MetalUpgradeBanner navigation={navigation} />
          <MigrationBannerForFamily navigation={navigation} />
          {isMainHolder && <MyFamilyBanner navigation={navigation} />}
          {isMainHolder && <LastBillSection navigation={navigation} />}
          {hasEmis && <EmiSection navigation={navigation} />}
          <ManageList getPlccBanner={tab.setVynCashBanner} navigation={navigation} />
          <DisputesCard activeDisputes={activeDisputes} navigation={navigation} />
          {hasDeposits && <LiteBanner navigation={navigation} />}
          {isMainHolder && (
            <PersonalLoanBanner navigation={navigation} setVynCashBanner={tab.setVynCashBanner} />
          )}
          <RentBanner navigation={navigation} />
          <SubscriptionBanner navigation={navigation} />
          {hasTrips && <VynTripsBanner navigation={navigation} />}
          <CardControlsBanner navigation={navigation} />
          <TokenBanner navigation={navigation} />
        </View>
      </ScrollView>
    </BasicScreen>
  );
}

/**
 * The header has the colour given to the status bar, so the two look like one area.
 */
const styles = StyleSheet.create({
  header: {
    paddingTop: DIMENSIONS.SPACING.r,
    alignItems: 'center',
    backgroundColor: THEME.tabs_top_primary,
  },
  sections: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingTop: DIMENSIONS.SPACING.l,
    paddingBottom: DIMENSIONS.SPACING.xl,
  },
});
