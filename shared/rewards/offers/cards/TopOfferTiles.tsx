/*
 * Lays out a row of tiles whose sizes all derive from the number of offers. It is generic, so
 * callers can pass offers with extra fields, such as an id, and get the same objects back in
 * `keyOf` and `onPress`. The tiles keep no state and leave logging and navigation to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynStoreImage } from '../../../../ui/VynStoreImage';
import { VynText } from '../../../../ui/VynText';
import { OfferPicture } from '../OfferPicture';

export interface TopOffer {
  topOfferBannerUrl?: string;
  topOfferLogoUrl?: string;
  merchantName?: string;
  offerShortTitle?: string;
}

interface TopOfferTilesProps<Offer> {
  offers: readonly Offer[];
  /**
   * Must be unique within the row, because React uses it as the key.
   */
  keyOf: (offer: Offer) => string;
  /**
   * `index` starts at 0.
   */
  onPress: (offer: Offer, index: number) => void;
}

/** Shows all `offers` side by side in one row. The more offers, the narrower each tile. */
export function TopOfferTiles<Offer extends TopOffer>({ offers, keyOf, onPress }: TopOfferTilesProps<Offer>) {
  // Each tile gives up 2.5 per offer, and `space-between` turns the freed width into gaps. With a
  // container of 360 and three offers, a tile is 120 - 7.5 = 112.5 wide, which leaves 22.5 for two
  // gaps of 11.25. For an empty list the result is Infinity, but no tile uses it.
  const width = DIMENSIONS.CONTAINER_WIDTH / offers.length - 2.5 * offers.length;
  const logo = { width: width * 0.4, height: width * 0.4 };
  return (
    <View style={styles.row}>
      {offers.map((offer, index) => (
        <Touchable key={keyOf(offer)} onPress={() => onPress(offer, index)} style={{ width }}>
          <View style={[styles.banner, { height: width * 1.3 }]}>
            <OfferPicture url={offer.topOfferBannerUrl} randomImageIndex={index} />
          </View>
          <View style={[styles.logo, logo]}>
            <VynStoreImage uri={offer.topOfferLogoUrl} containerStyle={styles.logoPicture} />
          </View>
          <VynText size="xxxs" fontStyle="bold" numberOfLines={1} style={styles.name}>
            {offer.merchantName}
          </VynText>
          {offer.offerShortTitle && (
            <VynText size="xxxs" color={THEME.text_body_main} numberOfLines={2}>
              {offer.offerShortTitle}
            </VynText>
          )}
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The logo is positioned absolutely, so it covers the banner's top left corner without pushing the
 * name down.
 */
const styles = StyleSheet.create({
  row: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  banner: { overflow: 'hidden', borderRadius: DIMENSIONS.BORDER_RADIUS_1 },
  logo: {
    position: 'absolute',
    top: -1,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: THEME.bg_white,
  },
  logoPicture: {
    width: '90%',
    height: '90%',
    borderRadius: 10,
    borderWidth: 0.5,
    borderColor: THEME.divider_grey,
  },
  name: { marginTop: 5 },
});
