/*
 * Loads all offers, keeps those that suit travellers and shows them in a horizontal list below a
 * row of category chips. The data goes through `travelOffersOf`, then `categoriesOf` for the chips
 * and `offersIn` for the tiles. Only the chosen category is local state; everything else is
 * derived again on each render. The section disappears if no offer suits travellers, but stays
 * visible while loading and after a failure.
 */
import { useEffect, useState } from 'react';
import { FlatList, ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { OfferTile } from '../../../shared/rewards/offers/cards/OfferTile';
import { offerChannels } from '../../../shared/rewards/offers/offerChannels';
import { allOffers } from '../../../shared/rewards/offers/offerQueries';
import { openMerchantOffer } from '../../../shared/rewards/offers/openMerchantOffer';
import { Chip } from '../../../ui/forms/Chip';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { categoriesOf, offersIn, travelOffersOf } from './travelOffers';

/** Section with merchants' offers for travellers. The customer can filter them by category. */
export function VynTripsMerchantOffers() {
  const navigation = useNavigation();
  const { data, hasFailed } = allOffers.useData();
  // `null` stands for the "All" chip, so it can't clash with the name of a category from the
  // backend.
  const [chosen, setChosen] = useState<string | null>(null);
  useEffect(() => void allOffers.fetchIfNeeded(), []);

  // Stays undefined until the offers are loaded. This differs from an empty list: undefined keeps
  // the section with its placeholder or error, while an empty list hides it.
  const offers = data && travelOffersOf(data);
  // This return must stay below the hooks, because React needs the same hooks to run on every
  // render.
  if (offers?.length === 0) return null;
  // The chips need at least two categories, as a single one would leave nothing to choose. Offers
  // with the categories "Travel" and "Travel, Dining" give the chips "All", "Travel" and "Dining".
  const categories = offers ? categoriesOf(offers) : [];
  return (
    <View style={styles.section}>
      <SectionTitle title="Travel offers" />
      {categories.length > 1 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          accessibilityRole="radiogroup"
          contentContainerStyle={styles.strip}
        >
          {[null, ...categories].map((category) => (
            <Chip
              key={category}
              role="radio"
              title={category ?? 'All'}
              isSelected={category === chosen}
              onPress={() => setChosen(category)}
            />
          ))}
        </ScrollView>
      )}
      <QueryContent
        what="the offers"
        hasFailed={hasFailed}
        onRetry={allOffers.fetchIfNeeded}
        placeholder={<Skeleton style={styles.placeholder} />}
      >
        {offers && (
          <FlatList
            horizontal
            data={offersIn(offers, chosen)}
            keyExtractor={({ offerId }, index) => `${index} ${offerId}`}
            renderItem={({ item }) => (
              <OfferTile
                data={item}
                width={SCREEN_WIDTH * 0.6}
                onPress={() => openMerchantOffer(navigation, item, offerChannels.all)}
              />
            )}
            initialNumToRender={2}
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={[styles.strip, styles.tiles]}
          />
        )}
      </QueryContent>
    </View>
  );
}

/**
 * Padding that lines up the first item with the container while the list still scrolls to the
 * screen's edge. With a screen width of 400 and a container width of 360, it is 20.
 */
const EDGE = (SCREEN_WIDTH - DIMENSIONS.CONTAINER_WIDTH) / 2;
/**
 * The list of tiles combines `strip` and `tiles` in this order, so the larger or smaller `gap` of
 * `tiles` replaces the one of `strip`, and the horizontal padding is kept.
 */
const styles = StyleSheet.create({
  section: { gap: DIMENSIONS.SPACING.sm },
  strip: { gap: DIMENSIONS.SPACING.s, paddingHorizontal: EDGE },
  // Leaves space for the shadows of the tiles, which would be cut off otherwise.
  tiles: { gap: DIMENSIONS.SPACING.sm, paddingVertical: DIMENSIONS.SPACING.s },
  placeholder: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    height: 160,
    alignSelf: 'center',
    borderRadius: DIMENSIONS.BORDER_RADIUS_3,
  },
});
