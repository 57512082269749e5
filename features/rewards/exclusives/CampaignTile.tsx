/*
 * Draws a campaign as a pressable picture of fixed size, with a footer laid over its lower edge.
 * The footer holds the caller's own content and, for a campaign without a picture URL, its name.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { OfferPicture } from '../../../shared/rewards/offers/OfferPicture';
import { Touchable } from '../../../ui/buttons/Touchable';
import { DIMENSIONS, SCREEN_WIDTH, SHADOW, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface CampaignTileProps {
  name: string;
  /**
   * Without it, the name is written on the tile, so that the customer can still tell which
   * campaign it is.
   */
  url?: string;
  randomImageIndex?: number;
  onPress: () => void;
  disabled?: boolean;
  /** Content at the bottom of the image. */
  children?: ReactNode;
}

export const CampaignTile = ({
  name,
  url,
  randomImageIndex,
  onPress,
  disabled,
  children,
}: CampaignTileProps) => (
  <Touchable onPress={onPress} disabled={disabled} style={styles.tile}>
    <OfferPicture url={url} label={name} randomImageIndex={randomImageIndex} />
    <View style={styles.footer}>
      {!url && (
        <VynText size="xs" fontStyle="bold" numberOfLines={3}>
          {name}
        </VynText>
      )}
      {children}
    </View>
  </Touchable>
);

/**
 * The width is a share of the screen: on a screen of 400, a tile is 164 wide, so two fit side by
 * side with 72 to spare. The footer is positioned absolutely and takes no room from the picture.
 */
const styles = StyleSheet.create({
  tile: {
    width: SCREEN_WIDTH * 0.41,
    height: 210,
    overflow: 'hidden',
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
    backgroundColor: THEME.bg_white,
    ...SHADOW.level_1,
  },
  footer: {
    position: 'absolute',
    left: DIMENSIONS.SPACING.s,
    right: DIMENSIONS.SPACING.s,
    bottom: DIMENSIONS.SPACING.s,
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
  },
});
