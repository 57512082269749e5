/*
 * Reads the top offers for travellers and shows them as a row of tiles under a title. The reading
 * lives at module level, and the component subscribes to its data and refreshes it on mount. A tap
 * passes the whole offer, its id and its position on to `openTopOffer`.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { needed } from '../../../core/errors/basicValidators';
import { idAt, recordAt, recordsAt } from '../../../core/helpers/lookups';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { API_URLS } from '../../../core/requests/API_URLS';
import { createReading } from '../../../core/requests/createReading';
import { TopOfferTiles } from '../../../shared/rewards/offers/cards/TopOfferTiles';
import { topOfferOf } from '../../../shared/rewards/offers/offerReadings';
import { openTopOffer } from '../../../shared/rewards/offers/openTopOffer';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynTripsApiService } from '../VynTripsApiService';

/**
 * Created once outside the component, so its data outlives a single mount and is shared by every
 * mounted section.
 */
const topOffers = createReading({
  request: () =>
    new VynTripsApiService(API_URLS.topCustomerOffers, {
      // Returning an empty array for an entry lets `flatMap` drop it. With three entries of which
      // one has no `offerId`, the section gets the other two.
      validator: (answer) =>
        needed(recordsAt('offersData', answer), 'offersData').flatMap((entry) => {
          const data = recordAt('data', entry);
          const offerId = idAt('offerId', data);
          return data && offerId ? { offerId, ...topOfferOf(data) } : [];
        }),
    }).sendRequest(),
});

/** A few offers for who travels; without any there is no section. */
export function TopOffersForYou() {
  const navigation = useNavigation();
  // Before the first answer `data` is missing and counts as an empty list, so nothing is shown
  // while loading.
  const offers = topOffers.use((state) => state.data) ?? [];
  // Runs once per mount. The effect must not return the result of `refresh`, because React expects
  // a cleanup function or nothing.
  useEffect(() => void topOffers.refresh(), []);
  if (offers.length === 0) return null;
  return (
    <View style={styles.section}>
      <SectionTitle title="Top Offers for you" />
      <TopOfferTiles
        offers={offers}
        keyOf={({ offerId }) => offerId}
        onPress={(offer, index) => openTopOffer(navigation, 'MerchantOffers', offer, offer.offerId, index)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: DIMENSIONS.SPACING.sm } });
