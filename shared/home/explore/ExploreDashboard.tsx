import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import type { RedirectNavigation } from '../../links/RedirectNavigation';
import { UPI_TILE } from '../../upi/bridge/upiEnums';
import { useExploreDashboard } from '../../upi/explore/useExploreDashboard';
import { CardItem } from './CardItem';

/**
 * Shows a row of tiles that open features. The page that contains this component has to load the tiles with
 * `useExploreDashboard`.
 */
export function ExploreDashboard({ navigation }: { navigation: RedirectNavigation }) {
  const buttons = useExploreDashboard((state) => state.dashboardButtons);
  const resetState = useExploreDashboard((state) => state.resetState);
  useEffect(() => resetState, [resetState]);

  // The UPI tile is left out, because the page shows UPI in another place.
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
  // The padding leaves room for the tags above the tiles and the shadows below them, because a list clips its content.
  list: { marginBottom: -DIMENSIONS.SPACING.r },
  row: {
    gap: DIMENSIONS.SPACING.sm,
    paddingHorizontal: SCREEN_WIDTH * 0.075,
    paddingTop: DIMENSIONS.SPACING.r + 4,
    paddingBottom: DIMENSIONS.SPACING.r,
  },
});
