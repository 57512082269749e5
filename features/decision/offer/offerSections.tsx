/*
 * Draws three independent sections: fixed tiles with card features, a sideways strip of brand
 * offers, and one customer review at a time. They share the styles and `TitleComponent` but no
 * data, since the features are constants, the offers come from the `cardOffers` query and the
 * reviews from the remote config. The sections for offers and reviews return null when they have
 * nothing to show, so that no heading is left standing alone.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { TitleComponent } from '../../../shared/decision/offer/TitleComponent';
import { cardOffers } from '../../../shared/rewards/offers/offerQueries';
import { Image } from '../../../ui/Image';
import type { IconName } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/**
 * `heading` is also the React key of a tile, so two entries must not share the same one. `ground`
 * is the tile's background colour.
 */
const features: readonly { icon: IconName; heading: string; text: string; ground: string }[] = [
  {
    icon: 'credit-card',
    heading: 'Metal card',
    text: 'Strong and long-lasting',
    ground: THEME.bg_blue_tint,
  },
  {
    icon: 'insert-chart',
    heading: 'Pay in EMIs',
    text: 'Convert purchases to EMIs',
    ground: THEME.bg_tint_green,
  },
  {
    icon: 'redeem',
    heading: '5X rewards',
    text: 'Earn 5X points where you spend the most',
    ground: THEME.bg_tint_yellow,
  },
  {
    icon: 'lock',
    heading: 'Card controls',
    text: 'Lock your card and set limits in the app',
    ground: THEME.bg_card_gray,
  },
];

export const CardFeatures = () => (
  <View style={styles.section}>
    <TitleComponent text="It's Different & Unique" />
    <View style={styles.grid}>
      {features.map(({ icon, heading, text, ground }) => (
        <View key={heading} style={[styles.tile, { backgroundColor: ground }]}>
          <RoundIcon name={icon} backgroundColor={THEME.bg_white} />
          <VynText size="s" fontStyle="bold" textAlign="left">
            {heading}
          </VynText>
          <VynText size="xxs" textAlign="left" color={THEME.text_body_main}>
            {text}
          </VynText>
        </View>
      ))}
    </View>
  </View>
);

/** Shows offers of well-known brands. Renders nothing if there are none. */
export function BrandOffers() {
  // Without data, `offers` is undefined, and with data but no top brand it is an empty list. The
  // check of `length` below covers both.
  const offers = cardOffers.useData(({ data }) => data)?.filter(({ topBrand }) => topBrand);
  if (!offers?.length) return null;
  return (
    <View style={styles.section}>
      <TitleComponent text="Top Brand Offers" />
      <ScrollView
        tabIndex={0}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.strip}
        contentContainerStyle={styles.brands}
      >
        {offers.map(({ merchantName, offerTitle, logUrl }) => (
          <View key={`${merchantName} ${offerTitle}`} style={styles.brand}>
            <View style={styles.logo}>
              <Image source={logUrl} contentFit="contain" style={styles.picture} />
            </View>
            <VynText size="xs" fontStyle="bold" numberOfLines={2}>
              {merchantName}
            </VynText>
            <VynText size="xxs" color={THEME.text_body_main} numberOfLines={2}>
              {offerTitle}
            </VynText>
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * Time in milliseconds that a review stays on the page before the next one replaces it.
 */
const REVIEW_MS = 4000;

/** Shows customer reviews one after the other, in a loop. */
export function Reviews() {
  const reviews = remoteConfigValues.userReviewData;
  const [shown, setShown] = useState(0);
  // The empty dependency list keeps one timer for as long as the section is mounted, and the
  // cleanup stops it afterwards. The timer has to update through a function, because its closure
  // would see `shown` as 0 forever and stop at the second review.
  useEffect(() => {
    const timer = setInterval(() => setShown((index) => index + 1), REVIEW_MS);
    return () => clearInterval(timer);
  }, []);

  // `shown` keeps growing, and the remainder turns it into an index: with 3 reviews, 4 gives index
  // 1. For an empty list the remainder is NaN, so `current` is undefined and nothing is rendered.
  const current = reviews[shown % reviews.length];
  if (!current) return null;
  return (
    <View style={styles.section}>
      <TitleComponent text="What our users say" />
      <View style={styles.review}>
        <VynText size="s" fontStyle="bold">
          {current.review}
        </VynText>
        <VynText size="xs" color={THEME.text_body_main}>{`- ${current.name}`}</VynText>
      </View>
    </View>
  );
}

/**
 * Diameter of the grey circle. The picture is half as wide, 28, so its diagonal of about 40 fits
 * inside the circle.
 */
const LOGO = 56;
/**
 * Two tiles with a basis of 40% fit in a row, a third would need 120% and wraps, and `flexGrow`
 * fills the rest of the row. The negative margin of `strip` lets offers scroll past the section's
 * edges, while the equal padding in `brands` puts the first offer back in line with the heading.
 * `minHeight` in `review` keeps short reviews from shrinking the panel.
 */
const styles = StyleSheet.create({
  section: { gap: DIMENSIONS.SPACING.r },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: DIMENSIONS.SPACING.sm },
  tile: {
    flexGrow: 1,
    flexBasis: '40%',
    gap: DIMENSIONS.SPACING.xs,
    padding: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
  },
  strip: { marginHorizontal: -DIMENSIONS.SPACING.l },
  brands: {
    gap: DIMENSIONS.SPACING.sm,
    paddingHorizontal: DIMENSIONS.SPACING.l,
    // Without this padding, the scroll view would cut off the shadows of the brand offers.
    paddingVertical: DIMENSIONS.SPACING.sm,
  },
  brand: { ...PANEL_STYLE, width: 140, alignItems: 'center', gap: 6, padding: DIMENSIONS.SPACING.r },
  logo: {
    width: LOGO,
    height: LOGO,
    borderRadius: LOGO / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: THEME.bg_card_gray,
  },
  picture: { width: LOGO / 2, height: LOGO / 2 },
  review: {
    minHeight: 116,
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.l,
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
    backgroundColor: THEME.bg_card_gray,
  },
});
