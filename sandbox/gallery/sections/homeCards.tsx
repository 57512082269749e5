/*
 * Builds the gallery section for the banners, stories and card carousels of the home page. Most
 * carousels come from strip, which makes a caption and a component out of a card type and its
 * data; carousels that need further props are written out with VynCarousel. The other components
 * get sample props, and Explore also asks its store to load the buttons when it mounts. Long
 * titles and partly filled records sit beside ordinary ones to show how the cards cope.
 */
import { useEffect } from 'react';
import { Circle, Svg } from 'react-native-svg';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { settings } from '../../../core/settings';
import {
  HyperlinkedSecondaryBanners,
  PrimaryBanner,
  SecondaryBanners,
} from '../../../features/campaigns/league/elements/campaignBanners';
import { SentenceTicker } from '../../../features/home/dashboard/top/SentenceTicker';
import { BannerComponent } from '../../../shared/banners/BannerComponent';
import { BlockCard } from '../../../shared/banners/BlockCard';
import type { CardData, CardType } from '../../../shared/banners/carousel/CardFactory';
import { VynCarousel } from '../../../shared/banners/carousel/VynCarousel';
import { ExploreDashboard } from '../../../shared/home/explore/ExploreDashboard';
import { KydStatusCases } from '../../../shared/kyc-hub/KydStatusCases';
import { useOfferAroundYouStore } from '../../../shared/nearby/useOfferAroundYouStore';
import { StoryContainer } from '../../../shared/stories/StoryContainer';
import { useExploreDashboard } from '../../../shared/upi/explore/useExploreDashboard';
import type { Section, Specimen } from '../Section';

/**
 * The banners folder is already part of the path, so "fair" is enough as a name. The function is
 * also passed straight to map, which hands over the index as a second argument; a second parameter
 * added here would receive that index.
 */
const picture = (name: string) => `${settings.baseUrl}/sandbox/pictures/banners/${name}.svg`;
const long = 'A title that is far longer than anybody ever thought it could possibly become';
/**
 * Turns days from now into a timestamp in milliseconds, fractions included: 0.04 days are
 * 3,456,000 ms, or 57.6 minutes, and 2.5 days are 60 hours. The moment of the call counts. Dates
 * passed to strip are fixed when the module loads, while those of TICKING_DEAL_CARD sit inside the
 * render function and are counted afresh each time it runs.
 */
const inDays = (days: number) => Date.now() + days * 86_400_000;

/** Returns a carousel that contains cards of one type. Pressing these cards does nothing. */
const strip = <Type extends CardType>(cardType: Type, ...data: CardData<Type>[]): Specimen => [
  cardType,
  () => <VynCarousel cardType={cardType} data={data} />,
];

/**
 * Returns a component and not an element, because a category holds its logos as components to be
 * rendered later. The circle has a radius of 14 around the centre of a 44 by 44 square, which
 * leaves 8 free on each side.
 */
const dot = (colour: string) => () => (
  <Svg width={44} height={44}>
    <Circle cx={22} cy={22} r={14} fill={colour} />
  </Svg>
);
/**
 * Makes one filter entry with a logo for each of its two states, blue normally and grey when
 * selected. The border uses the same blue as the normal logo. The specimen below passes one text
 * as both code and title, so the codes stored on a press are the readable names.
 */
const category = (code: string, title: string) => ({
  code,
  title,
  borderBg: '#1F4BFF',
  filterLogo: dot('#1F4BFF'),
  selectedFilterLogo: dot('#64708A'),
});

function Explore() {
  // An effect may return only a cleanup function or nothing, so void drops whatever
  // getDashboardButtons returns. Going through getState calls the action without subscribing
  // Explore to the store.
  useEffect(() => void useExploreDashboard.getState().getDashboardButtons(), []);
  return <ExploreDashboard navigation={useNavigation()} />;
}

/**
 * AROUND_YOU_FILTER is written out because strip has no way to pass gap, pressAction or the scroll
 * indicator. Its pressAction writes the chosen codes to useOfferAroundYouStore, so a press there
 * changes shared state beyond the gallery. TICKING_DEAL_CARD is written out for its gap and
 * margin, and shows a deal without an expiry, one ending within the hour and one ending in days.
 * Passing null to strip for NEARBY_BRAND_CARD gives a list with one null entry, not an empty list,
 * so the carousel still has one card to draw.
 */
export const homeCards: Section = {
  title: 'Home cards',
  specimens: [
    ['BannerComponent', () => <BannerComponent screenName="HomeScreen" navigation={useNavigation()} />],
    [
      'BannerComponent for a family',
      () => <BannerComponent screenName="FamilyPrimaryDashboard" navigation={useNavigation()} />,
    ],
    ['ExploreDashboard', Explore],
    [
      'StoryContainer',
      () => (
        <StoryContainer
          visible
          images={[1, 2]}
          calledFrom="vorEdov"
          barStyle={{ barInActiveColor: '#cccecf', barActiveColor: '#0A1C54', barHeight: 5 }}
          containerStyle={{ height: 560 }}
          onFinish={() => {}}
        />
      ),
    ],
    [
      'SentenceTicker',
      () => (
        <SentenceTicker
          speed={400}
          sentences={[
            { type: 'TEXT', text: 'You saved this month' },
            { type: 'AMOUNT', text: '12500.5' },
            { type: 'TEXT_AMOUNT', text: 'with your card' },
          ]}
        />
      ),
    ],
    [
      'PrimaryBanner',
      () => <PrimaryBanner compDetails={{ bannerURLs: ['fair', 'emi', 'gone'].map(picture) }} />,
    ],
    [
      'SecondaryBanners',
      () => <SecondaryBanners compDetails={{ bannerURLs: ['fair', 'emi'].map(picture) }} />,
    ],
    [
      'HyperlinkedSecondaryBanners',
      () => (
        <HyperlinkedSecondaryBanners
          compDetails={{
            banners: ['trips', 'family', 'gone'].map((name) => ({
              bannerURL: picture(name),
              redirectType: 'OFFER',
              redirectValue: '',
            })),
          }}
        />
      ),
    ],
    ['BlockCard', () => <BlockCard index={0} data={KydStatusCases.INITIATED ?? { additionalDetails: {} }} />],
    strip('BRAND_OFFER_DETAIL', '10% off on every order above ₹ 2,000, once a month', long),
    [
      'AROUND_YOU_FILTER',
      () => (
        <VynCarousel
          cardType="AROUND_YOU_FILTER"
          gap={5}
          showScrollIndicator={false}
          pressAction={(categoryCodes) => useOfferAroundYouStore.setState({ categoryCodes })}
          data={['Food', 'Electronics', 'Home & furniture', 'Travel', 'Health'].map((title) =>
            category(title, title),
          )}
        />
      ),
    ],
    strip(
      'VOREDOV_ACTIVATED_PLANS',
      {
        metaData: { title: 'Food pass' },
        enrollmentStatus: { status: 'ACTIVATED', endTimestamp: inDays(40) },
      },
      { metaData: { title: long }, enrollmentStatus: { status: 'UPCOMING', startTimestamp: inDays(3) } },
      { metaData: { title: 'Travel pass' }, enrollmentStatus: { status: 'ON_HOLD' } },
    ),
    strip(
      'BLOG_CARD',
      { img: picture('budget'), title: 'Spend less on food', src: '' },
      { img: picture('gone'), title: long, src: '' },
    ),
    strip(
      'REPAYMENT_VIDEO_CARD',
      { image: picture('emi'), title: 'Pay in parts', link: '' },
      { image: picture('gone'), title: long, link: '' },
      { image: picture('trips'), title: 'Due dates', link: '' },
    ),
    strip(
      'REPAYMENT_BLOG_CARD',
      { img: picture('friends'), title: 'What is the minimum due?', src: '' },
      { img: picture('gone'), title: long, src: '' },
    ),
    [
      'TICKING_DEAL_CARD',
      () => (
        <VynCarousel
          cardType="TICKING_DEAL_CARD"
          requireMargin={false}
          gap={0}
          data={[
            { merchantName: 'Kaveri Electronics', offerShortTitle: long },
            {
              merchantName: 'Blue Lantern',
              offerShortTitle: '250 points',
              isActive: true,
              expiry: inDays(0.04),
            },
            {
              merchantName: 'Sahyadri Books',
              offerShortTitle: '100 points',
              isActive: true,
              expiry: inDays(2.5),
            },
          ]}
        />
      ),
    ],
    strip('NEARBY_BRAND_CARD', null),
    strip('FEATURED_OFFER_CARD', {
      title: 'Offer of the month',
      description: '₹ 500 back on your first order',
    }),
    strip(
      'STATIC_OFFER_CARD',
      { metaData: { data: { logUrl: picture('emi'), offerShortTitle: 'Free delivery on all orders' } } },
      { metaData: { data: { offerShortTitle: long } } },
    ),
  ],
};
