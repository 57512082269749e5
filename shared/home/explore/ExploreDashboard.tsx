import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import type { RedirectNavigation } from '../../links/RedirectNavigation';
import { UPI_TILE } from '../../upi/bridge/upiEnums';
import { useExploreDashboard } from '../../upi/explore/useExploreDashboard';
import { CardItem } from './CardItem';

/**
 * "Explore" row with tiles that open features. This component doesn't load the tiles: the page has to call
 * `getDashboardButtons` of `useExploreDashboard`.
 */
export function ExploreDashboard({ navigation }: { navigation: RedirectNavigation }) {
  const buttons = useExploreDashboard((state) => state.dashboardButtons);
  const resetState = useExploreDashboard((state) => state.resetState);
  useEffect(() => resetState, [resetState]);

  // Leaves out the UPI tile, because UPI has its own section on the home page.
  const tiles = buttons.filter(({ id }) => id !== UPI_TILE);
  if (tiles.length === 0) return null;
  return (
    <View>
      <SectionTitle title="Explore" />
      <FlatList
        horizontal
        data={tiles}
        keyExtractor={(_, index) => String(index)}
        renderItem={({ item }) => <CardItem tile={item} navigation={navigation} />}
        showsHorizontalScrollIndicator={false}
        snapToInterval={SCREEN_WIDTH * 0.8}
        decelerationRate={0.8}
        initialNumToRender={3}
        windowSize={5}
        style={styles.list}
        contentContainerStyle={styles.row}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The padding in `row` leaves room for the tags and shadows of the tiles, because a list cuts off everything outside
  // its edges. The negative margin removes the extra space below the list.
  list: { marginBottom: -DIMENSIONS.SPACING.r },
  row: {
    gap: DIMENSIONS.SPACING.sm,
    paddingHorizontal: SCREEN_WIDTH * 0.075,
    paddingTop: DIMENSIONS.SPACING.r + 4,
    paddingBottom: DIMENSIONS.SPACING.r,
  },
});
