/*
 * Shows offers as a row of cards that scrolls sideways. The list is drawn as it is given: the
 * caller has already picked out the top brands.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../../core/helpers/dates';
import type { Offer } from '../../../../shared/rewards/offers/Offer';
import { OfferPicture } from '../../../../shared/rewards/offers/OfferPicture';
import { DIMENSIONS, PANEL_STYLE, SCREEN_WIDTH, THEME } from '../../../../ui/theme/THEME';
import { VynStoreImage } from '../../../../ui/VynStoreImage';
import { VynText } from '../../../../ui/VynText';

/** List of brand offers that customers can use after they have activated the card. */
export const TopBrandOffers = ({ topOfferList }: { topOfferList: readonly Offer[] }) => (
  <FlatList
    tabIndex={0}
    horizontal
    bounces={false}
    showsHorizontalScrollIndicator={false}
    data={topOfferList}
    keyExtractor={(_, index) => String(index)}
    renderItem={({ item }) => <OfferCard offer={item} />}
    style={styles.list}
    contentContainerStyle={styles.row}
  />
);

function OfferCard({ offer }: { offer: Offer }) {
  const { bannerUrl, randomImageIndex, logUrl, merchantName, offerTitle, expiryDate } = offer;
  // Stays empty if the offer has no expiry date, and then the strip at the bottom is left out. The
  // check below returns null instead of the empty value, because React Native can't render a
  // string outside a text element.
  const until = expiryDate && getFormattedDate({ date: expiryDate });
  return (
    <View style={styles.card}>
      <View style={styles.picture}>
        <OfferPicture url={bannerUrl} randomImageIndex={randomImageIndex} />
      </View>
      <View style={styles.logo}>
        <VynStoreImage uri={logUrl} containerStyle={styles.logoPicture} />
      </View>
      <View style={styles.texts}>
        <VynText fontStyle="bold" textAlign="left" numberOfLines={1}>
          {merchantName ?? 'Offer'}
        </VynText>
        <VynText size="xxs" textAlign="left" numberOfLines={2}>
          {offerTitle}
        </VynText>
      </View>
      {until ? (
        <View style={styles.strip}>
          <VynText size="xxxs">{`Valid till ${until}`}</VynText>
        </View>
      ) : null}
    </View>
  );
}

/**
 * Outer size of the logo box. The box has a padding of 4 on each side, so the picture in it
 * measures 40 - 8 = 32.
 */
const LOGO = 40;
/**
 * The logo box starts at 36 and ends at 76, while the picture ends at 56, so the logo covers the
 * picture's lower edge and reaches 20 into the text area. The top padding of `texts` makes room
 * for that; check both when changing a height. `flexGrow: 0` stops the list from taking up spare
 * height on the page. The side padding of 5% lines up the first card with sections that are 90% of
 * the screen wide.
 */
const styles = StyleSheet.create({
  list: { width: SCREEN_WIDTH, flexGrow: 0 },
  row: { gap: 14, paddingHorizontal: '5%', paddingVertical: DIMENSIONS.SPACING.s },
  card: { width: SCREEN_WIDTH * 0.6, height: 178, ...PANEL_STYLE },
  picture: {
    height: 56,
    overflow: 'hidden',
    borderTopLeftRadius: PANEL_STYLE.borderRadius,
    borderTopRightRadius: PANEL_STYLE.borderRadius,
  },
  logo: {
    position: 'absolute',
    top: 36,
    left: DIMENSIONS.SPACING.sm,
    padding: 4,
    borderRadius: 10,
    backgroundColor: THEME.bg_white,
  },
  logoPicture: { width: LOGO - 8, height: LOGO - 8 },
  texts: {
    flex: 1,
    paddingTop: DIMENSIONS.SPACING.l,
    paddingHorizontal: DIMENSIONS.SPACING.sm,
    gap: DIMENSIONS.SPACING.xxs,
  },
  strip: {
    height: 26,
    justifyContent: 'center',
    borderBottomLeftRadius: PANEL_STYLE.borderRadius,
    borderBottomRightRadius: PANEL_STYLE.borderRadius,
    backgroundColor: THEME.bg_blue_tint,
  },
});
