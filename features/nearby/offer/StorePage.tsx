/*
 * Brings a store's offers together with the process of activating its exclusive offer.
 * `useStoreOffers` supplies the state for the card, the header and the footer button, while
 * `useTask` runs the requests and reports whether one is in progress. The result of an activation
 * decides the next step: success leads to the timer page, and a conflict with another active offer
 * opens a sheet. Confirming there deactivates the other offer first and then activates this one.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { stringAt } from '../../../core/helpers/lookups';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { VynCarousel } from '../../../shared/banners/carousel/VynCarousel';
import { exclusiveOfferState as states } from '../../../shared/nearby/exclusiveOfferState';
import { OfferDetailsModal } from '../../../shared/nearby/OfferDetailsModal';
import type { Shop } from '../../../shared/nearby/Shop';
import { StoreLogo } from '../../../shared/nearby/StoreLogo';
import { HeaderBottomDividerDeals } from '../../../shared/rewards/deals/HeaderBottomDividerDeals';
import { CommonHeader } from '../../../ui/headers/CommonHeader';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { DeactivationModal } from './DeactivationModal';
import { deactivateOffer } from './deactivateOffer';
import { EarnedReward } from './EarnedReward';
import { ExclusiveOfferCard } from './ExclusiveOfferCard';
import { HeaderOptions } from './HeaderOptions';
import { OfferActivationComponent } from './OfferActivationComponent';
import { useStoreOffers } from './useStoreOffers';

const pageName = 'AroundYouOfferDetails';

/** Page with all offers of a store. The customer activates the exclusive offer at the cash counter. */
export function StorePage({ shop }: { shop: Shop }) {
  const navigation = useNavigation();
  const offers = useStoreOffers(shop);
  // The footer button and the sheet share `isBusy`, so both show the same running request,
  // whichever of them started it.
  const { isBusy, run } = useTask();
  /** True while a sheet asks whether to replace the active offer with this offer. */
  const [isAsking, setIsAsking] = useState(false);
  // True while another offer still has to be deactivated. It is a ref because nothing on the page
  // is drawn from it, and because `proceed` must read the current value and not the one from an
  // earlier render.
  const isOtherActive = useRef(false);
  // Holds the pressed offer and also controls the details sheet: null means closed.
  const [opened, setOpened] = useState<object | null>(null);
  useEffect(() => EventLogger.pageEvent({ pageName }), []);

  async function activate() {
    const state = await offers.activate();
    if (state === states.SIMILAR_OFFER_ACTIVATED) isOtherActive.current = true;
    // `state` is undefined if the request has failed. The sheet then stays as it is.
    if (state) setIsAsking(state === states.SIMILAR_OFFER_ACTIVATED);
    // The navigation is handed to `run` as a function instead of being done here, so `run` decides
    // when it happens. For any other state nothing is returned, and the page stays open.
    if (state === states.ACTIVATED) return () => navigation.navigate('OfferTimer', { isNew: true });
  }
  const start = () => {
    EventLogger.actionEvent({ pageName, action: 'ActivateOffer', offerUuid: offers.exclusiveUuid });
    run(activate);
  };
  // Can be repeated after a partial failure. Suppose the deactivation succeeds and the activation
  // fails: the sheet stays open with `isOtherActive` false, so the next press only activates. If
  // the deactivation itself doesn't succeed, the task ends early and the flag stays true, so the
  // next press starts with the deactivation again.
  const proceed = () => {
    EventLogger.actionEvent({ pageName, action: 'DeactivateOffer', offerUUId: offers.exclusiveUuid });
    run(async () => {
      // An earlier attempt may have deactivated the other offer, but failed to activate the new offer. The other offer
      // isn't deactivated a second time then.
      if (isOtherActive.current && !(await deactivateOffer())) return;
      // Must be cleared before `activate`, which sets it to true again if the server still reports
      // another active offer. Clearing it afterwards would overwrite that answer.
      isOtherActive.current = false;
      // The result has to be returned, because it may be the function that opens the timer page.
      return activate();
    });
  };
  const openStaticOffer = (index: number) => {
    // The carousel gets the same `staticOffers` array as its data, so its index can be used here
    // directly.
    const offer = offers.staticOffers[index];
    EventLogger.actionEvent({
      pageName,
      action: 'StaticOfferClicked',
      storeUuid: stringAt('storeUuid', offer),
    });
    // A copy with `offerType` added, so the offer in the list isn't changed.
    setOpened({ ...offer, offerType: 'STATIC_OFFER' });
  };

  return (
    <Screen
      navigation={navigation}
      barStyle="light-content"
      statusBgColor={THEME.tabs_top_primary}
      screenBgColor={THEME.bg_primary_background}
      footer={<OfferActivationComponent offers={offers} isLoading={isBusy} pressAction={start} />}
    >
      <CommonHeader
        text=""
        backgroundColor={THEME.tabs_top_primary}
        color={THEME.text_white}
        onBackPress={navigation.goBack}
        left={<HeaderOptions shop={shop} />}
      />
      <HeaderBottomDividerDeals
        logo={<StoreLogo url={shop.merchantLogoUrl} categoryCode={shop.categoryCode} size={60} />}
        merchantName={shop.merchantName ?? 'Store'}
        distance={shop.distance}
        address={shop.address}
        isOfferActivated={offers.isActive}
      />
      <ScrollView contentContainerStyle={styles.page}>
        <ExclusiveOfferCard {...offers} />
        {offers.staticOffers.length > 0 && (
          <View>
            <VynText fontStyle="bold" textAlign="left" accessibilityRole="header" style={styles.title}>
              Offers for everyone
            </VynText>
            <VynCarousel
              cardType="STATIC_OFFER_CARD"
              data={offers.staticOffers}
              gap={12}
              pressAction={openStaticOffer}
            />
          </View>
        )}
      </ScrollView>
      <DeactivationModal
        isVisible={isAsking}
        close={() => setIsAsking(false)}
        isBusy={isBusy}
        proceed={proceed}
      />
      <OfferDetailsModal isVisible={opened !== null} setIsVisible={() => setOpened(null)} offer={opened} />
      <EarnedReward pageName={pageName} />
    </Screen>
  );
}

/**
 * The page has only vertical padding, so that the carousel can use the full width. The title
 * therefore sets its own width to line up with the card.
 */
const styles = StyleSheet.create({
  page: { gap: DIMENSIONS.SPACING.l, paddingVertical: DIMENSIONS.SPACING.l },
  title: { width: DIMENSIONS.CONTAINER_WIDTH, alignSelf: 'center' },
});
