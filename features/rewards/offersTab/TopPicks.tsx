/*
 * Puts the customer's top offers as tiles into a titled section and passes the id and position of
 * a pressed tile on to `openTopOffer`.
 */
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { TopOfferTiles } from '../../../shared/rewards/offers/cards/TopOfferTiles';
import { topCustomerOffers } from '../../../shared/rewards/offers/offerQueries';
import { openTopOffer } from '../../../shared/rewards/offers/openTopOffer';
import { OffersSection } from './OffersSection';

/** Shows the three offers that the backend has selected for the customer. */
export function TopPicks({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  // Missing data counts as an empty list, so the title doesn't appear either until there is at
  // least one pick.
  const picks = topCustomerOffers.useData((state) => state.data) ?? [];
  if (picks.length === 0) return null;
  return (
    <OffersSection title="Top Picks For You">
      <TopOfferTiles
        offers={picks}
        keyOf={({ offerUUId }) => offerUUId}
        onPress={(pick, index) => openTopOffer(navigation, 'TopOfferDetails', pick.offerUUId, index)}
      />
    </OffersSection>
  );
}
