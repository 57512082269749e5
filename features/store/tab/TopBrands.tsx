/*
 * Renders a titled row of brand tiles that scrolls sideways, one tile for each entry of the shared
 * brand list. It keeps no state: a press hands the brand's own string to the caller's onPress,
 * which decides where to go. Tile colours come from a fixed table that is read by position, so
 * they follow the order of the list and not the brand.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { SectionTitle } from '../../../ui/SectionTitle';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';
import { brands } from './brands';

/**
 * Each entry pairs a text colour with the tint behind it, so the two belong together and should be
 * changed together.
 */
const grounds = [
  { color: palette.blue, backgroundColor: palette.blueTint },
  { color: palette.amber, backgroundColor: palette.amberTint },
  { color: palette.green, backgroundColor: palette.greenTint },
  { color: palette.red, backgroundColor: palette.redTint },
];

/** Popular brands. Pressing a brand searches for its gift cards. */
export function TopBrands({ onPress }: { onPress: (brand: string) => void }) {
  return (
    <View style={styles.section}>
      <SectionTitle title="Top Brands" />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.row}
      >
        {brands.map((brand, index) => {
          // The remainder starts the table again when there are more brands than pairs: with four
          // pairs, index 3 gets red and index 4 would get blue.
          const { color, backgroundColor } = grounds[index % grounds.length];
          return (
            <Touchable
              key={brand}
              label={`Search for ${brand}`}
              onPress={() => onPress(brand)}
              style={[styles.tile, { backgroundColor }]}
            >
              <VynText size="s" fontStyle="bold" color={color}>
                {brand}
              </VynText>
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: DIMENSIONS.SPACING.r },
  row: { gap: DIMENSIONS.SPACING.sm, paddingHorizontal: '7.5%' },
  tile: {
    minWidth: 104,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: DIMENSIONS.SPACING.r,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
});
