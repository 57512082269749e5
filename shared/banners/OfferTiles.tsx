/*
 * Turns the offer items of the remote config into tiles and lays them out in rows of three.
 * `homeOfferTiles` checks the config and returns plain tile objects, so its caller can tell
 * whether there is anything to show before it renders `OfferTiles`. A press on a tile logs the
 * event and then redirects with the values from the config.
 */
import { StyleSheet, View } from 'react-native';
import { remoteConfigValues } from '../../core/config/remoteConfigValues';
import { checkForKey, stringAt } from '../../core/helpers/lookups';
import { EventLogger } from '../../core/logging/EventLogger';
import { Touchable } from '../../ui/buttons/Touchable';
import { DIMENSIONS, THEME } from '../../ui/theme/THEME';
import { VynStoreImage } from '../../ui/VynStoreImage';
import { VynText } from '../../ui/VynText';
import type { RedirectNavigation } from '../links/RedirectNavigation';
import { redirectTo } from '../links/redirectTo';

/** Tile that opens a page with offers. The tiles are defined in the remote config. */
interface OfferTile {
  /**
   * The one required field. It also serves as the React key, so the titles in a list must differ.
   */
  title: string;
  iconUrl?: string;
  /** The backend's name is misleading: this is the background colour of the tile, not the colour of a shadow. */
  shadowColorCode?: string;
  textColorCode?: string;
  /**
   * The redirect values come from the config unchecked and are handed to `redirectTo` as they are,
   * hence `unknown`.
   */
  redirectType?: unknown;
  redirectValue?: unknown;
  redirectParam?: unknown;
}

/**
 * Reads the config on each call, so a new render picks up changed items. The config is treated as
 * `unknown` because its shape isn't guaranteed at run time: if `items` is missing or isn't an
 * array, there are no tiles.
 */
export function homeOfferTiles(): OfferTile[] {
  const items: unknown = remoteConfigValues.offersSectionConfig?.HomeScreen?.items;
  if (!Array.isArray(items)) return [];
  // `flatMap` filters and converts in one pass, because an empty array adds nothing to the result.
  // For example, an item titled "Travel" and one with only an `iconUrl` give a single tile.
  return items.flatMap((item) => {
    const title = stringAt('title', item);
    if (!title) return [];
    return {
      title,
      iconUrl: stringAt('iconUrl', item),
      shadowColorCode: stringAt('shadowColorCode', item),
      textColorCode: stringAt('textColorCode', item),
      redirectType: checkForKey('redirectType', item, true),
      redirectValue: checkForKey('redirectValue', item, true),
      redirectParam: checkForKey('redirectParam', item, true),
    };
  });
}

interface OfferTilesProps {
  tiles: readonly OfferTile[];
  navigation: RedirectNavigation;
}

export const OfferTiles = ({ tiles, navigation }: OfferTilesProps) => (
  <View style={styles.tiles}>
    {tiles.map((tile) => (
      <OffersItemTab key={tile.title} tile={tile} navigation={navigation} />
    ))}
  </View>
);

function OffersItemTab({ tile, navigation }: { tile: OfferTile; navigation: RedirectNavigation }) {
  const { title, iconUrl, shadowColorCode, textColorCode, redirectType, redirectValue, redirectParam } = tile;
  const open = () => {
    // The log gets `redirectParam` as JSON text, while the redirect below gets the original value.
    // If it is undefined, `JSON.stringify` returns undefined as well.
    EventLogger.actionEvent({
      pageName: 'DashboardHome',
      action: 'Offers_Item_Tab_pressed',
      redirectValue,
      redirectParam: JSON.stringify(redirectParam),
    });
    redirectTo(navigation, redirectType, redirectValue, redirectParam);
  };

  // Without a colour in the config, the second style entry is undefined and React Native ignores
  // it, so the tile keeps the blue tint from the style sheet.
  return (
    <Touchable onPress={open} style={[styles.tile, shadowColorCode && { backgroundColor: shadowColorCode }]}>
      <View style={styles.holder}>
        <VynStoreImage uri={iconUrl} containerStyle={styles.icon} />
      </View>
      <VynText
        size="xxxs"
        fontStyle="semiBold"
        textAlign="left"
        color={textColorCode}
        numberOfLines={2}
        style={styles.title}
      >
        {title}
      </VynText>
    </Touchable>
  );
}

/**
 * Three tiles of 32% and two gaps of 2% fill the row exactly (96% + 4% = 100%), so a fourth tile
 * wraps. Changing either percentage can alter the number of columns. The holder is a circle
 * because its radius is half its size, and `flexShrink` lets a long title wrap inside the tile
 * rather than push beyond it.
 */
const styles = StyleSheet.create({
  tiles: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    alignSelf: 'center',
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: '2%',
    rowGap: DIMENSIONS.SPACING.s,
  },
  tile: {
    width: '32%',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    // The gap and the circle of the icon are small, so that a long word like "Electronics" fits on small phones.
    gap: DIMENSIONS.SPACING.xxs,
    paddingLeft: DIMENSIONS.SPACING.xs,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
    backgroundColor: THEME.bg_blue_tint,
  },
  holder: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: THEME.bg_white,
  },
  icon: { width: 16, height: 16 },
  title: { flexShrink: 1 },
});
