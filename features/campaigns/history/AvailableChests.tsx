/*
 * Shows a titled horizontal strip with a card for each chest. The navigation object is passed
 * through to the cards.
 */
import { StyleSheet, View } from 'react-native';
import type { AppNavigation } from '../../../core/navigation/AppNavigation';
import { SectionTitle } from '../../../ui/SectionTitle';
import { Strip } from '../../../ui/Strip';
import { DIMENSIONS, SCREEN_WIDTH } from '../../../ui/theme/THEME';
import { ChestCampaigns } from '../chests/ChestCampaigns';

interface AvailableChestsProps {
  chests: readonly Record<string, unknown>[];
  navigation: Pick<AppNavigation, 'navigate'>;
}

/**
 * Covers the title, the top padding and the strip. It is exported so that a parent can reckon with
 * the fixed height.
 */
export const CHESTS_HEIGHT = 230;

/**
 * No number of chests reaches an infinite `indicatorFrom`.
 */
export const AvailableChests = ({ chests, navigation }: AvailableChestsProps) => (
  <View style={styles.column}>
    <SectionTitle title="Available Chests" />
    <Strip
      data={chests}
      renderItem={(data, index) => <ChestCampaigns data={data} index={index} navigation={navigation} />}
      gap={12}
      indicatorFrom={Number.POSITIVE_INFINITY}
      contentStyle={styles.row}
    />
  </View>
);

/**
 * The padding is inside the scrolled content: on a screen 400 wide, the first card starts 30 from
 * the edge.
 */
const styles = StyleSheet.create({
  column: { height: CHESTS_HEIGHT, gap: DIMENSIONS.SPACING.sm, paddingTop: DIMENSIONS.SPACING.r },
  row: { paddingHorizontal: SCREEN_WIDTH * 0.075 },
});
