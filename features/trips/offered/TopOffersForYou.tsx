/*
 * Shows the offers held by the shared `topOffers` query as tiles, and asks the query to fetch when
 * the section mounts. A tap passes the offer's id and its position in the list to `openTopOffer`.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { TopOfferTiles } from '../../../shared/rewards/offers/cards/TopOfferTiles';
import { openTopOffer } from '../../../shared/rewards/offers/openTopOffer';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { topOffers } from './topOffers';

export function TopOffersForYou() {
  const navigation = useNavigation();
  // Missing data becomes an empty list, so the section, including its title, stays hidden until
  // there is an offer.
  const offers = topOffers.useData((state) => state.data) ?? [];
  // `void` discards the result, because an effect may return nothing but a cleanup function.
  useEffect(() => void topOffers.fetchIfNeeded(), []);
  if (offers.length === 0) return null;
  return (
    <View style={styles.section}>
      <SectionTitle title="Top Offers for you" />
      <TopOfferTiles
        offers={offers}
        keyOf={({ offerId }) => offerId}
        onPress={(offer, index) => openTopOffer(navigation, 'MerchantOffers', offer.offerId, index)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: DIMENSIONS.SPACING.sm } });
