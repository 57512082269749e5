/*
 * Shows the cities where the card is available in a drawer, three to a row, and builds the heading
 * text for both the drawer and the page that opens it. The drawer keeps no state of its own: its
 * owner passes the visibility and the list. Dismissing the drawer and pressing "Got It" both end
 * in the same `closeModal`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { VynButton, VynButtonTypes, VynButtonWidthSize } from '../../../ui/buttons/VynButton';
import { DashedLine } from '../../../ui/DashedLine';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { DIMENSIONS, SCREEN_HEIGHT } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

/** Returns the heading for the list of cities. With `kind` 2, the heading contains the number of cities. */
export const getTheHeaderText = (kind: 1 | 2, cities: readonly string[] | null): string =>
  kind === 2 && cities && cities.length > 0
    ? `Quorvel is currently available in ${cities.length} cities`
    : 'Quorvel is currently live only in the following cities';

/**
 * Cuts a slice at each index that is a multiple of `size`. The other indexes give an empty array,
 * which `flatMap` drops. Seven cities with size 3 are cut at 0, 3 and 6, into rows of 3, 3 and 1.
 * An empty list gives no rows.
 */
const groupCities = (cities: readonly string[], size: number): string[][] =>
  cities.flatMap((_, index) => (index % size === 0 ? [cities.slice(index, index + size)] : []));

interface CitiesModalProps {
  isVisible: boolean;
  closeModal: () => void;
  cities: readonly string[];
}

/**
 * City names are the React keys, and a row's key is its first city, so the names in the list must
 * be unique.
 */
export const CitiesModal = ({ isVisible, closeModal, cities }: CitiesModalProps) => (
  <Drawer isVisible={isVisible} closeModal={closeModal} isSwipeable={false} label="Live Cities">
    <View style={styles.sheet}>
      <DrawerMarker />
      <VynText size="m" fontStyle="bold" accessibilityRole="header">
        {getTheHeaderText(1, cities)}
      </VynText>
      <ScrollView style={styles.list}>
        {groupCities(cities, 3).map((row, index) => (
          <View key={row[0]}>
            {index > 0 && <DashedLine />}
            <View style={styles.row}>
              {row.map((city) => (
                <VynText key={city} numberOfLines={1} textAlign="left" style={styles.city}>
                  {city}
                </VynText>
              ))}
            </View>
          </View>
        ))}
      </ScrollView>
      <VynButton
        text="Got It"
        type={VynButtonTypes.ACTIVE}
        width={VynButtonWidthSize.LARGE}
        onPress={closeModal}
      />
    </View>
  </Drawer>
);

const styles = StyleSheet.create({
  sheet: { width: DIMENSIONS.CONTAINER_WIDTH, height: SCREEN_HEIGHT * 0.8 - 60, gap: DIMENSIONS.SPACING.r },
  list: { flex: 1 },
  row: { flexDirection: 'row', gap: DIMENSIONS.SPACING.s, paddingVertical: DIMENSIONS.SPACING.r },
  // A fixed width keeps the three columns, even if the last row has fewer cities.
  city: { width: '31%' },
});
