/*
 * Renders one merchant tile of a two-column grid: logo, name, a caption with the state of the
 * token, and a network badge in the corner. The caption combines `isActive` with the date of the
 * last change, while the fading depends on `isActive` alone. A press hands the whole token back to
 * the parent, so the tile keeps no state of its own.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getFormattedDate } from '../../../../core/helpers/dates';
import { drawNetworkLogo } from '../../../../shared/card/details/networkLogo';
import type { TokenRecord } from '../../../../shared/card-issuance/tokens/TokenRecord';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynText } from '../../../../ui/VynText';
import { RenderImage } from './RenderImage';

interface LineTabProps {
  token: TokenRecord;
  /** False if the customer has removed the card from the merchant. The tile is then faded. */
  isActive: boolean;
  /**
   * Gets the token as an argument, so a parent can pass the same function to each tile. A new
   * function on every render would defeat `memo`, which compares props by reference.
   */
  onPress: (token: TokenRecord) => void;
}

/**
 * Includes the bottom margin: the styles subtract that margin from the tile's height, so that both
 * together add up to 204.
 */
export const TILE_HEIGHT = 204;

/** Tile for a merchant that has saved the card. A row has room for two tiles. */
export const LineTab = memo(function LineTab({ token, isActive, onPress }: LineTabProps) {
  const { displayTitle, merchantLogoUrl, updatedAt, network } = token;
  // Stays falsy without `updatedAt`, and the caption then has no date: "Not used yet" for an
  // active token, "Removed" for an inactive one. With a date, the caption has two lines, for
  // example "Last Used on" and the date below it.
  const changed = updatedAt && getFormattedDate({ date: updatedAt });
  return (
    <View style={styles.tile}>
      <Touchable onPress={() => onPress(token)} style={[styles.body, !isActive && styles.faded]}>
        <RenderImage logoUrl={merchantLogoUrl} width={72} />
        <VynText fontStyle="semiBold" numberOfLines={2}>
          {displayTitle}
        </VynText>
        <VynText size="xxxs" color={THEME.text_gray}>
          {changed
            ? `${isActive ? 'Last Used on' : 'Removed on'}\n${changed}`
            : isActive
              ? 'Not used yet'
              : 'Removed'}
        </VynText>
      </Touchable>
      {network && (
        <View style={styles.badge} pointerEvents="none">
          {drawNetworkLogo(network, 'WHITE', 10)}
        </View>
      )}
    </View>
  );
});

/**
 * A width of 48% plus 1% margin on either side makes 50%, so two tiles fill a row. The badge lies
 * over the touchable body as its sibling, so it isn't faded with it, and `overflow` clips it to
 * the rounded corner.
 */
const styles = StyleSheet.create({
  tile: {
    width: '48%',
    height: TILE_HEIGHT - DIMENSIONS.SPACING.sm,
    margin: '1%',
    marginBottom: DIMENSIONS.SPACING.sm,
    borderWidth: 1,
    borderColor: THEME.divider_grey,
    borderRadius: 10,
    overflow: 'hidden',
  },
  body: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: DIMENSIONS.SPACING.s,
    paddingTop: DIMENSIONS.SPACING.r,
    paddingHorizontal: DIMENSIONS.SPACING.s,
  },
  faded: { opacity: 0.45 },
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    minWidth: 47,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomLeftRadius: 10,
    backgroundColor: THEME.bg_button,
  },
});
