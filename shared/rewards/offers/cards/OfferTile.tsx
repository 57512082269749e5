/*
 * Lays out an offer as a panel with a picture on top and texts below. The caller decides the
 * width, the action on a press and any extra content, so the tile itself neither navigates nor
 * logs.
 */
import type { ReactNode } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { DIMENSIONS, PANEL_STYLE, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import type { Offer } from '../Offer';
import { OfferPicture } from '../OfferPicture';

interface OfferTileProps {
  data: Offer;
  width: DimensionValue;
  onPress: () => void;
  /** Content below the offer's title. */
  children?: ReactNode;
}

/**
 * The picture has no label because the merchant's name is shown below it. Without a title, no
 * empty text is rendered, so `gap` adds no space for it.
 */
export const OfferTile = ({ data, width, onPress, children }: OfferTileProps) => (
  <Touchable onPress={onPress} style={[styles.tile, { width }]}>
    <View style={styles.picture}>
      <OfferPicture url={data.bannerUrl} randomImageIndex={data.randomImageIndex} />
    </View>
    <View style={styles.texts}>
      <VynText size="xs" fontStyle="bold" textAlign="left" numberOfLines={1}>
        {data.merchantName}
      </VynText>
      {data.offerTitle ? (
        <VynText size="xxs" textAlign="left" color={THEME.text_body_main} numberOfLines={2}>
          {data.offerTitle}
        </VynText>
      ) : null}
      {children}
    </View>
  </Touchable>
);

/**
 * The picture clips its own content, so it repeats the panel's radius at its top corners.
 */
const styles = StyleSheet.create({
  tile: { minHeight: 200, ...PANEL_STYLE },
  picture: {
    height: 100,
    overflow: 'hidden',
    borderTopLeftRadius: PANEL_STYLE.borderRadius,
    borderTopRightRadius: PANEL_STYLE.borderRadius,
  },
  texts: { padding: DIMENSIONS.SPACING.sm, gap: DIMENSIONS.SPACING.xs },
});
