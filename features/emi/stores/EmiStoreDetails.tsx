/*
 * Shows a store from the `storeData` in the navigation parameters, with a switch between its
 * in-store offers and its gift cards. `StoreDetails` keeps the picked offer and the selected type.
 * The picked offer feeds the banner, the logo strip and `PickedOffer`. The exclusive offer is
 * checked separately by `useExclusiveOffer`, and its result reaches both the title of the picked
 * offer and the swipe control. Gift cards have their own container, and feedback about the store
 * is shown for both types.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { checkInNested, numberAt, objectAt, objectsAt, stringAt } from '../../../core/helpers/lookups';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useParams } from '../../../core/navigation/useParams';
import { shopOf } from '../../../shared/nearby/Shop';
import { offerOf } from '../../../shared/rewards/offers/Offer';
import { OfferDescription } from '../../../shared/rewards/storeOffer/OfferDescription';
import { TypeSelector } from '../../../ui/forms/TypeSelector';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { Screen } from '../../../ui/Screen';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { Gallery } from '../storeOffer/Gallery';
import { RewardsTopHeader } from '../storeOffer/RewardsTopHeader';
import { StoreDetail } from '../storeOffer/StoreDetail';
import { SwipableComponent } from '../storeOffer/SwipableComponent';
import { Title } from '../storeOffer/Title';
import { GiftCardContainer } from './GiftCardContainer';
import { ItemStore } from './ItemStore';
import { LogoList } from './LogoList';
import { StoreFeedback } from './StoreFeedback';
import { useExclusiveOffer } from './useExclusiveOffer';

type Details = Record<string, unknown>;
/**
 * These two objects are also the values of the `type` state, where they are compared by identity.
 */
const { inStore, giftCard } = ItemStore.storeTypes;

/**
 * Compares just the beginning, so a type with more text after `STORE_EXCLUSIVE_OFFER` counts too.
 * An offer without a type isn't exclusive.
 */
const isExclusive = (offer: Details) =>
  (stringAt('offerType', offer) ?? '').startsWith('STORE_EXCLUSIVE_OFFER');

/** Shows a store that accepts EMIs, with its offers and gift cards. */
export default function EmiStoreDetails() {
  const navigation = useNavigation();
  // Without `storeData` the screen shows its error state and `StoreDetails` isn't mounted, so the
  // hooks there can rely on a store.
  const storeData = useParams('EmiStoreDetails')?.storeData;
  return (
    <Screen navigation={navigation} isError={!storeData}>
      {storeData && <StoreDetails storeData={storeData} />}
    </Screen>
  );
}

/**
 * Reads the store's data with lookups because its fields are untyped. Absent lists become empty
 * ones, which disables the gift card type or leaves the logo strip empty.
 */
function StoreDetails({ storeData }: { storeData: Details }) {
  const navigation = useNavigation();
  const shop = shopOf(storeData);
  const storeUUId = shop?.storeUuid ?? '';
  // The ID can be a string or a number, and the hook gets a string in both cases: 42 becomes '42'.
  // The inner fallback turns an absent ID into '' and not into the text 'undefined'.
  const enterpriseId =
    stringAt('enterpriseId', storeData) ?? String(numberAt('enterpriseId', storeData) ?? '');
  const offers = objectsAt(inStore.apiKey, storeData) ?? [];
  const gifts = objectsAt(giftCard.apiKey, storeData) ?? [];
  const exclusive = useExclusiveOffer(storeUUId, enterpriseId);
  // Starts with the first offer. It is undefined if the store has no offers, and then
  // `PickedOffer` isn't rendered. The initial value is read at mount, so a later change of
  // `storeData` doesn't change the picked offer.
  const [picked, setPicked] = useState<Details | undefined>(offers[0]);
  const [type, setType] = useState<typeof inStore | typeof giftCard>(inStore);
  // `SwipableComponent` gets the setter, so that it can stop the page from scrolling while it
  // handles a swipe.
  const [canScroll, setCanScroll] = useState(true);
  // This comparison needs the original object. `TypeSelector` gets copies with an added `enabled`,
  // so `onIndexChange` uses the `id` to go back to `inStore` or `giftCard` before it sets the
  // state.
  const isInStore = type === inStore;

  return (
    <ScrollView scrollEnabled={canScroll} contentContainerStyle={styles.page}>
      <RewardsTopHeader
        landingPageUrl={stringAt('metaData.data.bannerUrl', picked)}
        logo={stringAt('merchantLogoUrl', storeData) ?? ''}
        navigation={navigation}
      />
      <VynText size="l" fontStyle="bold" accessibilityRole="header">
        {stringAt('merchantName', storeData) ?? 'Store'}
      </VynText>
      <TypeSelector
        typeData={[
          { ...inStore, enabled: true },
          { ...giftCard, enabled: gifts.length > 0 },
        ]}
        onIndexChange={({ id }) => setType(id === inStore.id ? inStore : giftCard)}
      />
      <VynText fontStyle="semiBold">{type.headerText}</VynText>
      {isInStore ? (
        <>
          <LogoList offers={offers} picked={picked} pick={setPicked} />
          <View style={styles.blocks}>
            {picked && <PickedOffer offer={picked} exclusiveOfferData={exclusive.offer} />}
            {exclusive.isLoading && <Skeleton style={styles.checking} />}
            {shop && exclusive.offer && (
              <SwipableComponent
                exclusiveOfferData={exclusive.offer}
                shop={shop}
                offerUUId={stringAt('offerUUId', offers.find(isExclusive)) ?? ''}
                navigation={navigation}
                setSwipeEnabled={setCanScroll}
              />
            )}
          </View>
        </>
      ) : (
        <GiftCardContainer storeGiftCards={gifts} />
      )}
      <StoreFeedback storeId={storeUUId} />
    </ScrollView>
  );
}

interface PickedOfferProps {
  offer: Details;
  /** Undefined if the exclusive offer isn't known. */
  exclusiveOfferData: Details | null | undefined;
}

/**
 * Shows the texts, figures and pictures of one offer, and leaves out each section that has no
 * content. The title gets the exclusive offer as soon as the result is known, which includes null,
 * but only if the picked offer is itself exclusive.
 */
function PickedOffer({ offer, exclusiveOfferData }: PickedOfferProps) {
  // The empty object lets the lookups below run for an offer without metadata.
  const data = objectAt('metaData.data', offer) ?? {};
  const { offerTitle, termsAndConditions, gallery } = offerOf(data);
  // Collects the figures that the offer really has. An empty array from `flatMap` drops a name, so
  // { maxCashback: 500, tenure: null } becomes { maxCashback: 500 }. If nothing is left, the
  // "Offer details" section isn't shown.
  const figures = Object.fromEntries(
    ['maxCashback', 'tenure'].flatMap((name) => {
      const [exists, value] = checkInNested(name, data);
      // Tests for null and not for truthiness, so that an existing 0 stays in the details.
      return exists && value !== null ? [[name, value]] : [];
    }),
  );
  return (
    <>
      <Title
        description={stringAt('description', data) ?? offerTitle}
        showExclusiveOffer={isExclusive(offer) && exclusiveOfferData !== undefined}
        exclusiveOfferData={exclusiveOfferData}
      />
      {Object.keys(figures).length > 0 && <StoreDetail title="Offer details" data={figures} isOpen />}
      {termsAndConditions.length > 0 && (
        <OfferDescription title="Terms & Conditions" data={termsAndConditions} />
      )}
      {gallery.length > 0 && <Gallery data={gallery} />}
    </>
  );
}

const styles = StyleSheet.create({
  checking: { height: 56, borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_4 },
  blocks: { width: DIMENSIONS.CONTAINER_WIDTH },
  page: { alignItems: 'center', gap: DIMENSIONS.SPACING.r, paddingBottom: DIMENSIONS.SPACING.xl },
});
