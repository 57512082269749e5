/*
 * Draws a small outlined label whose text and border share the colour that categoryLook gives for
 * the category name.
 */
import { StyleSheet, View } from 'react-native';
import { categoryLook } from '../../../ui/categories/categoryLook';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface CategoryProps {
  name?: string;
  size?: 'small';
}

/** Shows a merchant's category as a chip. Categories without an icon in the app are shown as "Other". */
export function Category({ name, size }: CategoryProps) {
  // The name may be undefined here. The text depends on the glyph and not on the name, so an
  // unknown name is replaced even if it isn't empty.
  const { glyph, colour } = categoryLook(name);
  const isSmall = size === 'small';
  return (
    <View style={[styles.chip, isSmall && styles.small, { borderColor: colour }]}>
      <VynText size={isSmall ? 'xxxs' : 'xxs'} color={colour} numberOfLines={1} style={styles.text}>
        {glyph === 'other' ? 'Other' : name}
      </VynText>
    </View>
  );
}

/**
 * The small style comes after chip in the style array, so its height of 20 replaces 24.
 */
const styles = StyleSheet.create({
  chip: {
    height: 24,
    alignSelf: 'flex-start',
    justifyContent: 'center',
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderRadius: 30,
    borderWidth: 1,
  },
  small: { height: 20, paddingHorizontal: DIMENSIONS.SPACING.sm },
  text: { textTransform: 'capitalize' },
});
