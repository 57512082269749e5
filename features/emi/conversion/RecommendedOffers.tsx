/*
 * Shows a horizontal strip of card offers under a heading, limited to those whose
 * `newReleaseBannerActive` flag is set. The offers come from the `cardOffers` query, and a tapped
 * card gets the page's navigation passed through.
 */
import { StyleSheet, View } from 'react-native';
import type { ScreenNavigation } from '../../../core/navigation/useNavigation';
import { NewlyReleasedOffers } from '../../../shared/rewards/offers/cards/NewlyReleasedOffers';
import { cardOffers } from '../../../shared/rewards/offers/offerQueries';
import { Strip } from '../../../ui/Strip';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

export function RecommendedOffers({ navigation }: { navigation: ScreenNavigation }) {
  // Without data the list is empty, so the heading still shows above an empty strip.
  const offers = cardOffers.useData(({ data }) => data) ?? [];
  return (
    <View style={styles.section}>
      <VynText fontStyle="semiBold" size="m" textAlign="left" accessibilityRole="header" style={styles.title}>
        Explore Offers on Quorvel
      </VynText>
      <Strip
        data={offers.filter(({ newReleaseBannerActive }) => newReleaseBannerActive)}
        renderItem={(data) => <NewlyReleasedOffers data={data} navigation={navigation} />}
        contentStyle={styles.cards}
      />
    </View>
  );
}

/**
 * Margin on each side of the centred container: a screen of 400 and a container of 360 would give
 * 20. The title and the strip's content share it, so the first card lines up with the title.
 */
const EDGE = (SCREEN_WIDTH - DIMENSIONS.CONTAINER_WIDTH) / 2;
const styles = StyleSheet.create({
  section: { width: SCREEN_WIDTH, gap: DIMENSIONS.SPACING.sm },
  title: { marginHorizontal: EDGE },
  cards: { paddingHorizontal: EDGE },
});
