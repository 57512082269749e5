/*
 * Shows the offers marked with `newReleaseBannerActive` in a horizontal strip. It reads the same
 * `cardOffers` query as the main list of offers and picks its own subset here, so these offers can
 * appear in both places.
 */
import { StyleSheet } from 'react-native';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { NewlyReleasedOffers } from '../../../shared/rewards/offers/cards/NewlyReleasedOffers';
import { cardOffers } from '../../../shared/rewards/offers/offerQueries';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { Strip } from '../../../ui/Strip';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { OffersSection, stripMargins } from './OffersSection';

export function NewlyReleased({ navigation }: { navigation: Pick<AppNavigation, 'navigate'> }) {
  const { data, hasFailed } = cardOffers.useData();
  // A failure only matters while there is no data: it replaces the placeholder with nothing. If
  // there is data, the offers are shown even when `hasFailed` is set.
  if (!data) return hasFailed ? null : <Skeleton style={styles.placeholder} />;
  const offers = data.filter(({ newReleaseBannerActive }) => newReleaseBannerActive);
  if (offers.length === 0) return null;
  return (
    <OffersSection title="Newly Released">
      <Strip
        data={offers}
        renderItem={(offer) => <NewlyReleasedOffers data={offer} navigation={navigation} />}
        gap={12}
        indicatorFrom={3}
        thumb={30}
        contentStyle={stripMargins}
      />
    </OffersSection>
  );
}

const styles = StyleSheet.create({
  placeholder: { width: DIMENSIONS.CONTAINER_WIDTH, height: 150, alignSelf: 'center', borderRadius: 10 },
});
