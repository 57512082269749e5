/*
 * Draws a strip of square logo tiles for the offers whose `topBrand` flag is set. A tap records
 * the press first and then passes the whole offer to `openMerchantOffer`, both with the card
 * channel.
 */
import { StyleSheet } from 'react-native';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import type { Offer } from '../../../shared/rewards/offers/Offer';
import { offerChannels } from '../../../shared/rewards/offers/offerChannels';
import { countPress, openMerchantOffer } from '../../../shared/rewards/offers/openMerchantOffer';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Strip } from '../../../ui/Strip';
import { THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { stripMargins } from './OffersSection';

interface TopBrandsProps {
  offers: readonly Offer[];
  navigation: Pick<AppNavigation, 'navigate'>;
}

export function TopBrands({ offers, navigation }: TopBrandsProps) {
  const brands = offers.filter(({ topBrand }) => topBrand);
  // Leaves out the strip altogether if no offer has the flag, which also covers an empty `offers`
  // list.
  if (brands.length === 0) return null;
  const open = (offer: Offer) => {
    // The event needs the offer's id under the key `visaOfferId`, so the field is renamed here.
    const { offerId: visaOfferId, merchantName } = offer;
    countPress('Action_OfferClicked', { visaOfferId, merchantName, type: offerChannels.card });
    openMerchantOffer(navigation, offer, offerChannels.card);
  };
  return (
    <Strip
      data={brands}
      renderItem={(offer) => (
        <Touchable label={offer.merchantName ?? 'Offer'} onPress={() => open(offer)} style={styles.tile}>
          <VynStoreImage uri={offer.logUrl} containerStyle={styles.logo} />
        </Touchable>
      )}
      gap={10}
      indicatorFrom={Number.POSITIVE_INFINITY}
      contentStyle={stripMargins}
    />
  );
}

/**
 * The border takes 1 from each side of the 60-wide tile, so the centred 54-wide logo has 2 to
 * spare on each side.
 */
const styles = StyleSheet.create({
  tile: {
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    borderWidth: 1,
    borderColor: '#e2e2e2',
    backgroundColor: THEME.bg_white,
  },
  logo: { width: 54, height: 54, borderRadius: 10 },
});
