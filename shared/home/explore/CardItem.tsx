/*
 * Draws one tile of a horizontal row: an icon, a title on a single line and an optional tag on the
 * top edge. The tile doesn't interpret its target itself, but hands the whole record to
 * `pressTile` together with the navigation.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, SCREEN_WIDTH, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import type { RedirectNavigation } from '../../links/RedirectNavigation';
import type { ExploreButton } from '../../upi/explore/ExploreService';
import { pressTile } from './pressTile';
import { TileTag } from './TileTag';

interface CardItemProps {
  tile: ExploreButton;
  navigation: RedirectNavigation;
}

/** Tile in the "Explore" row of the home page. A press opens a feature, such as rent payments. */
export function CardItem({ tile, navigation }: CardItemProps) {
  // The colour from the backend fills the tile's background. White is used only if the field is
  // undefined.
  const { title, iconUrl, shadowColorCode = THEME.bg_white, tag } = tile;
  return (
    <Touchable
      onPress={() => pressTile(navigation, tile)}
      style={[styles.tile, { backgroundColor: shadowColorCode }]}
    >
      <VynStoreImage uri={iconUrl} containerStyle={styles.icon} />
      <VynText size="xxxs" fontStyle="bold" numberOfLines={1}>
        {title}
      </VynText>
      {tag && (
        <View style={styles.tag}>
          <TileTag text={tag} />
        </View>
      )}
    </Touchable>
  );
}

/**
 * The tag starts at 27% of this width and takes up 46%, which leaves 27% on the right, so it is
 * centred. It also sticks out 9 above the tile, so the list around it needs padding at the top.
 */
const WIDTH = SCREEN_WIDTH * 0.291;
const styles = StyleSheet.create({
  tile: {
    width: WIDTH,
    height: 85,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingHorizontal: DIMENSIONS.SPACING.s,
    borderRadius: 10,
    ...SHADOW.level_1,
  },
  icon: { width: 24, height: 24 },
  tag: { position: 'absolute', top: -9, left: WIDTH * 0.27, width: WIDTH * 0.46 },
});
