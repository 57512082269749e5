/*
 * Draws one picture address on a white, shadowed tile. A tile takes 42% of the screen width, so
 * two of them fill 84% and leave room for gaps.
 */
import { StyleSheet, View } from 'react-native';
import { DIMENSIONS, SCREEN_WIDTH, SHADOW, THEME } from '../../../../ui/theme/THEME';
import { VynStoreImage } from '../../../../ui/VynStoreImage';
import type { CardProps } from '../cards/CardProps';

/** A small picture of a campaign page. */
export const SecondaryBannerCard = ({ data }: CardProps<string | undefined>) => (
  <View style={styles.tile}>
    <VynStoreImage uri={data} containerStyle={styles.picture} showPlaceholder />
  </View>
);

/**
 * Shared by the tile and the picture so that their corners stay in line.
 */
const borderRadius = DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5;
const styles = StyleSheet.create({
  tile: { width: SCREEN_WIDTH * 0.42, borderRadius, backgroundColor: THEME.bg_white, ...SHADOW.level_1 },
  picture: { borderRadius },
});
