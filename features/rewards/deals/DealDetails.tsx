/*
 * Loads the details of the current deal and shows them, with a different look before and after
 * activation. `load` is the centre: it runs on focus, when the countdown ends, and when
 * `ActivationComponent` asks for it. `fetchOfferDetails` returns the details for the modal and
 * also merges them into the deal in the store, from which the rest of the page is drawn. If
 * loading fails, the page closes itself.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isSessionExpired } from '../../../core/errors/isSessionExpired';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { toast } from '../../../platform/toast';
import { HowDoesThisWork } from '../../../shared/nearby/HowDoesThisWork';
import { OfferDetailsModal } from '../../../shared/nearby/OfferDetailsModal';
import { ActivateBanerWithTimer } from '../../../shared/rewards/deals/ActivateBanerWithTimer';
import { DealCapsuleTimer } from '../../../shared/rewards/deals/DealCapsuleTimer';
import { getExpiryTime } from '../../../shared/rewards/deals/dealTimes';
import { LogoIcon } from '../../../shared/rewards/deals/LogoIcon';
import { useTickingDealStore } from '../../../shared/rewards/deals/useTickingDealStore';
import { UnderlineButton } from '../../../ui/buttons/UnderlineButton';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { ActivationComponent } from './ActivationComponent';
import { fetchOfferDetails } from './dealRequests';
import { HowDoesThisWorkConditions } from './HowDoesThisWorkConditions';
import { RewardsData } from './RewardsData';

/**
 * Reads the store afresh on every call. `load` needs this after its `await`, when the `deal` of
 * its render may be out of date. A missing deal or flag counts as not active.
 */
const isDealActive = () => useTickingDealStore.getState().currentDeal?.isActive === true;

/** Describes a deal, which is a merchant's offer for a short time. The customer can activate the deal here. */
export default function DealDetails() {
  const navigation = useNavigation();
  const deal = useTickingDealStore((state) => state.currentDeal);
  // Undefined until the first load succeeds, which keeps the page in its loading state. A later
  // reload leaves the old details in place, so the loading state doesn't come back.
  const [details, setDetails] = useState<Record<string, unknown>>();
  const [showsTerms, setShowsTerms] = useState(false);

  async function load() {
    // Must be read before the request, because `fetchOfferDetails` overwrites the deal in the
    // store. For example, if a purchase turns `isActive` from true to false, only this value still
    // says that the status is worth checking.
    const wasActive = isDealActive();
    try {
      setDetails(await fetchOfferDetails());
      // An expired deal can still have the id of its earlier activation, whose status is "expired". A deal that was
      // active until now may be completed, so its status is checked, too.
      if (wasActive || isDealActive()) useTickingDealStore.getState().checkStatus();
    } catch (error) {
      // For an expired session, the page stays open, and nothing is logged or shown from here.
      if (isSessionExpired(error)) return;
      const message = 'Incorrect api response';
      EventLogger.errorEvent({
        pageName: 'DealDetails',
        methodName: 'fetchOfferDetails',
        error: { message },
      });
      // Appears even if the customer has moved on to another page; only the closing below depends
      // on the focus.
      toast.show('Something went wrong');
      // Closes this page, unless the customer has opened another page meanwhile.
      if (navigation.isFocused()) navigation.pop();
    }
  }
  // `void` drops the promise, because a focus effect may return only a cleanup function or
  // nothing.
  useFocusEffect(() => void load());

  // Also tells TypeScript that `deal` exists wherever `isActive` is true, so the banner can read
  // `deal.expiry` without `?.`.
  const isActive = deal?.isActive === true;
  // The banner has the expiry as its key, so a new expiry mounts a new banner whose timer starts
  // from the new time. When the timer ends, the store still has the deal as active, so `load`
  // checks its status as well.
  return (
    <Screen
      navigation={navigation}
      isLoading={!details}
      screenBgColor={THEME.bg_primary_background}
      footer={<ActivationComponent reload={load} />}
    >
      <CommonHeader text="Ticking Deal" onBackPress={navigation.goBack} />
      {isActive && (
        <ActivateBanerWithTimer
          key={deal.expiry}
          merchantName={deal.merchantName}
          totalTimeInSeconds={getExpiryTime(deal.expiry)}
          onPress={() => navigation.navigate('DealActivation')}
          onTimerEnd={load}
        />
      )}
      <ScrollView contentContainerStyle={styles.content}>
        <LogoIcon size={96} url={deal?.merchantLogoUrl} />
        <View style={styles.texts}>
          <VynText size="l" fontStyle="bold" accessibilityRole="header">
            {deal?.merchantName}
          </VynText>
          <VynText size="m" color={THEME.text_body_main}>
            {deal?.offerShortTitle}
          </VynText>
        </View>
        {!isActive && <DealCapsuleTimer showOnlyText />}
        <HowDoesThisWork
          lightMode
          titleText="How does this offer work?"
          bulletPointsList={HowDoesThisWorkConditions[isActive ? 'TRANSACT' : 'ACTIVATE']}
        />
        <UnderlineButton text="Offer details" onPress={() => setShowsTerms(true)} />
      </ScrollView>
      <OfferDetailsModal isVisible={showsTerms} setIsVisible={setShowsTerms} offer={details} />
      <RewardsData pageName="DealDetails" />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: {
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.l,
    paddingTop: DIMENSIONS.SPACING.l,
    paddingBottom: DIMENSIONS.SPACING.xl,
  },
  texts: { width: DIMENSIONS.CONTAINER_WIDTH, gap: DIMENSIONS.SPACING.xs },
});
