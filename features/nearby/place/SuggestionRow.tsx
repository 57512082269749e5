/*
 * Draws one search result: an icon with the optional distance on the left, and the place's name
 * above its subheading on the right. The row knows nothing of the list around it; the parent
 * passes its position as two flags, and the rows together then look like one rounded card.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { distanceText, type Suggestion } from './placeSearch';

interface SuggestionRowProps {
  suggestion: Suggestion;
  /** The first row has rounded corners at the top, the last row at the bottom. */
  isFirst: boolean;
  /**
   * Can be true together with `isFirst`: a single result gets all four corners rounded.
   */
  isLast: boolean;
  onPress: () => void;
}

/**
 * The distance is compared with undefined, so a place 0 metres away still shows "0 m". The
 * position styles come after `styles.row`, because later styles win and `last` has to remove the
 * row's bottom border.
 */
export const SuggestionRow = ({ suggestion, isFirst, isLast, onPress }: SuggestionRowProps) => (
  <Touchable onPress={onPress} style={[styles.row, isFirst && styles.first, isLast && styles.last]}>
    <View style={styles.side}>
      <Icon name="location-on" size={20} color={THEME.text_blue} />
      {suggestion.distance !== undefined && (
        <VynText size="xxxs" color={THEME.text_gray}>
          {distanceText(suggestion.distance)}
        </VynText>
      )}
    </View>
    <View style={styles.texts}>
      <VynText fontStyle="semiBold" textAlign="left">
        {suggestion.heading}
      </VynText>
      <VynText size="xxs" color={THEME.text_gray} textAlign="left">
        {suggestion.subHeading}
      </VynText>
    </View>
  </Touchable>
);

/**
 * The fixed width of `side` keeps the texts of all rows aligned, whether or not a distance is
 * shown.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.s,
    padding: DIMENSIONS.SPACING.r,
    borderBottomWidth: 1,
    borderBottomColor: THEME.borderColor,
    backgroundColor: THEME.bg_white,
  },
  first: { borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  last: { borderBottomLeftRadius: 20, borderBottomRightRadius: 20, borderBottomWidth: 0 },
  side: { width: 52, alignItems: 'center', gap: DIMENSIONS.SPACING.xxs },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
});
