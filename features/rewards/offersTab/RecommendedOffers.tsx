/*
 * Shows the offers of the `personalisedOffers` query in a horizontal strip. There is no
 * placeholder: the section stays hidden until there is at least one offer, so it appears late and
 * moves the content below it. A remote setting decides whether the title has a "NEW" badge.
 */
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { personalisedOffers } from '../../../shared/rewards/offers/offerQueries';
import { Strip } from '../../../ui/Strip';
import { PersonalisedOffers } from '../offers/PersonalisedOffers';
import { NewBadge } from './NewBadge';
import { OffersSection, stripMargins } from './OffersSection';

/** Shows offers that match the customer's earlier purchases. */
export function RecommendedOffers({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  const offers = personalisedOffers.useData((state) => state.data) ?? [];
  if (offers.length === 0) return null;
  // No number of offers reaches an infinite `indicatorFrom`, while `NewlyReleased` uses a limit of
  // 3.
  return (
    <OffersSection title="Recommended Offers" badge={remoteConfigValues.topPicksOffersForYou && <NewBadge />}>
      <Strip
        data={offers}
        renderItem={(offer) => <PersonalisedOffers data={offer} navigation={navigation} />}
        gap={12}
        indicatorFrom={Number.POSITIVE_INFINITY}
        contentStyle={stripMargins}
      />
    </OffersSection>
  );
}
