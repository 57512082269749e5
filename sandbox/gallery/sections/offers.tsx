/*
 * Builds the gallery section for offers, campaign chests, banners and the parts of a store offer.
 * Sample records are made first, and small helpers turn them into specimens: one for each card
 * component and one for each state of the swipable offer. Several specimen functions call
 * useNavigation, so they must be rendered as components rather than called from ordinary code. The
 * records are created when the module loads, including those that depend on the current time.
 */
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { settings } from '../../../core/settings';
import { ChestCampaigns } from '../../../features/campaigns/chests/ChestCampaigns';
import { ImageCarousel } from '../../../features/campaigns/offered/ImageCarousel';
import { Gallery } from '../../../features/emi/storeOffer/Gallery';
import { RewardsTopHeader } from '../../../features/emi/storeOffer/RewardsTopHeader';
import { StoreDetail } from '../../../features/emi/storeOffer/StoreDetail';
import { SwipableComponent } from '../../../features/emi/storeOffer/SwipableComponent';
import { Title } from '../../../features/emi/storeOffer/Title';
import { Emi16PercentOffers } from '../../../features/emi/stores/Emi16PercentOffers';
import { BonanzaCampaignBanner } from '../../../features/rewards/exclusives/BonanzaCampaignBanner';
import { BonanzaComingSoonBanner } from '../../../features/rewards/exclusives/BonanzaComingSoonBanner';
import { BonanzaEarningsBanner } from '../../../features/rewards/exclusives/BonanzaEarningsBanner';
import { BonanzaParticipationBanner } from '../../../features/rewards/exclusives/BonanzaParticipationBanner';
import { EMIModalTabs } from '../../../features/rewards/offered/EMIModalTabs';
import { NoCostEmiOffers } from '../../../features/rewards/offered/NoCostEmiOffers';
import { MerchantOffers } from '../../../features/rewards/offers/MerchantOffers';
import { PersonalisedOffers } from '../../../features/rewards/offers/PersonalisedOffers';
import { NewlyReleasedOffers } from '../../../shared/rewards/offers/cards/NewlyReleasedOffers';
import { offerOf } from '../../../shared/rewards/offers/Offer';
import { OfferDescription } from '../../../shared/rewards/storeOffer/OfferDescription';
import type { Section, Specimen } from '../Section';

const picture = (name: string) => `${settings.baseUrl}/sandbox/pictures/${name}.svg`;
/**
 * Used for names and titles, to show how a component wraps or cuts off text that doesn't fit.
 */
const long = 'A title that is far longer than anybody ever thought it could possibly become';

const offer = offerOf({
  offerId: 'o-1',
  merchantName: 'Sahyadri Books',
  offerTitle: '10% off on everything above ₹ 1,000',
  offerShortTitle: '10% off',
  bannerUrl: picture('banners/fair'),
  logUrl: picture('icons/store-blue'),
  expiryDate: '2026-12-31',
  sameEmiPrice: true,
});
/**
 * Has long texts but no pictures, expiry date or offer id, so the cards have to cope with both
 * overflow and missing fields.
 */
const bare = offerOf({ randomImageIndex: 2, merchantName: long, offerTitle: long, offerShortTitle: long });
/**
 * Has no texts at all, only the index, to show a card for an offer without a merchant name or
 * title.
 */
const unnamed = offerOf({ randomImageIndex: 1 });

/**
 * The property names become the specimen labels. The name MerchantOffers also decides the layout
 * below, so renaming that key would move its cards from the column to the wrapping row.
 */
const cards = {
  MerchantOffers,
  NoCostEmiOffers,
  Emi16PercentOffers,
  PersonalisedOffers,
  NewlyReleasedOffers,
};

/**
 * Each card component is shown with the same three offers: a full one, one with long texts and one
 * without texts. They are keyed by randomImageIndex, which therefore has to differ between the
 * three.
 */
const cardSpecimens = Object.entries(cards).map(
  ([name, Card]): Specimen => [
    name,
    () => {
      const navigation = useNavigation();
      return (
        <View style={name === 'MerchantOffers' ? styles.column : styles.row}>
          {[offer, bare, unnamed].map((data) => (
            <Card key={data.randomImageIndex} data={data} navigation={navigation} />
          ))}
        </View>
      );
    },
  ],
);

/**
 * By default a chest runs from 2020 to 2099. The index also goes into the uid, so index 3 gives
 * 'c-3'; the uid is the React key later, which means that each chest needs its own index.
 */
const chest = (
  perWinCost: unknown,
  randomImageIndex: number,
  startAt = '2020-01-01',
  endAt = '2099-01-01',
) => ({
  startAt,
  endAt,
  uid: `c-${randomImageIndex}`,
  name: 'Chest',
  randomImageIndex,
  additionalData: { appAdditionalData: { perWinCost } },
});
/**
 * The first is within its dates and has a cost of 0, the second doesn't start until 2098, and the
 * third ended in 2020 and has no cost.
 */
const chests = [chest(0, 0), chest(250000, 1, '2098-01-01'), chest(undefined, 3, '2019-01-01', '2020-01-01')];

/**
 * Makes a specimen for one state of an exclusive offer, labelled with that state.
 */
const swipable = (state: string, details: object = {}): Specimen => {
  // This offer hides the module's sample offer inside the function. The details are spread last,
  // so they would replace the state if they contained the same property.
  const offer = { customerExclusiveOfferState: state, ...details };
  return [
    `SwipableComponent, ${state}`,
    () => (
      <SwipableComponent
        exclusiveOfferData={offer}
        shop={{ storeUuid: 'cafe-1', record: {} }}
        offerUUId="x-cafe-1"
        navigation={useNavigation()}
        setSwipeEnabled={() => {}}
      />
    ),
  ];
};

/**
 * The expiry of the active offer is worked out when the module loads, not when the specimen is
 * opened: if that happens at 10:00, the offer expires at 11:00 however late it is looked at.
 */
export const offers: Section = {
  title: 'Offers',
  specimens: [
    ...cardSpecimens,
    [
      'ImageCarousel',
      () => (
        <ImageCarousel displayImages={['fair', 'emi', 'wheel'].map((name) => picture(`banners/${name}`))} />
      ),
    ],
    [
      'ChestCampaigns',
      () => {
        // The navigation is read once here and shared by the three chests, since a hook may not be
        // called inside the map callback below.
        const navigation = useNavigation();
        return (
          <View style={styles.row}>
            {chests.map((data, index) => (
              <ChestCampaigns key={data.uid} {...{ data, index, navigation }} />
            ))}
          </View>
        );
      },
    ],
    ['BonanzaEarningsBanner', () => <BonanzaEarningsBanner points={123456} />],
    [
      'BonanzaComingSoonBanner',
      () => <BonanzaComingSoonBanner name="Christmas Bonanza" navigation={useNavigation()} />,
    ],
    [
      'BonanzaCampaignBanner',
      () => <BonanzaCampaignBanner name={long} isActive navigation={useNavigation()} />,
    ],
    [
      'BonanzaParticipationBanner',
      () => (
        <BonanzaParticipationBanner
          name="Christmas Bonanza"
          rewardPoints={500}
          isCredited={false}
          navigation={useNavigation()}
        />
      ),
    ],
    [
      'EMIModalTabs',
      () => <EMIModalTabs data={{ icon: 'schedule', title: 'Interest', value: '14% a year' }} />,
    ],
    [
      'RewardsTopHeader',
      () => (
        <RewardsTopHeader
          landingPageUrl={picture('banners/emi')}
          logo={picture('icons/store-green')}
          navigation={useNavigation()}
        />
      ),
    ],
    ['Title', () => <Title description="Two for one on weekdays" />],
    [
      'OfferDescription',
      () => <OfferDescription title="Terms" isOpen data={[{ title: 'Once a month' }, { title: long }]} />,
    ],
    ['StoreDetail', () => <StoreDetail title="Details" isOpen data={{ maxCashback: 500, tenure: 6 }} />],
    ['Gallery', () => <Gallery data={['fair', 'emi', 'wheel'].map((name) => picture(`banners/${name}`))} />],
    swipable('EXCLUSIVE_OFFER_CONSTRUCT_GENERATED'),
    swipable('EXCLUSIVE_OFFER_ACTIVE', { expiry: Date.now() + 3_600_000 }),
    swipable('EXPIRED'),
    swipable('COUNT_EXCEEDED'),
  ],
};

const styles = StyleSheet.create({
  column: { gap: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});
