/*
 * Fills the place of an empty brand list with an illustration and one of two texts, picked from
 * the search state in the shared store.
 */
import { StyleSheet, View } from 'react-native';
import { useOfferAroundYouStore } from '../../../shared/nearby/useOfferAroundYouStore';
import { EmptyListIllustration } from '../../../ui/placeholders/EmptyListIllustration';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

const NONE_AT_ALL =
  'We are yet to come up with offers at your current location! Try changing your location to explore more';
const NONE_LIKE_THAT = 'We found no offers for your search. Try another store name or category.';

/** Message if there are no stores near the selected location, or if none match the search. */
export function NoShopsHere() {
  // A category counts as a search even without a query: with a chosen code and an empty query, the
  // customer reads `NONE_LIKE_THAT`. Only if both are empty or null does the text blame the
  // location.
  const isSearch = useOfferAroundYouStore((state) => Boolean(state.searchedQuery || state.categoryCodes));
  return (
    <View style={styles.column}>
      <EmptyListIllustration size={100} />
      <VynText size="xxs" fontStyle="semiBold" style={styles.text}>
        {isSearch ? NONE_LIKE_THAT : NONE_AT_ALL}
      </VynText>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', alignSelf: 'center', gap: DIMENSIONS.SPACING.r, width: '80%' },
  text: { lineHeight: 18 },
});
