/*
 * Draws one offer tile, a round icon holder beside a short title, and opens the tile's target when
 * pressed. Colours, icon and target come from the tile's configuration, with the stylesheet
 * supplying the background when none is given. A press is logged first and then passed to
 * redirectTo.
 */
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../../core/logging/EventLogger';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { DIMENSIONS, THEME } from '../../../../ui/theme/THEME';
import { VynStoreImage } from '../../../../ui/VynStoreImage';
import { VynText } from '../../../../ui/VynText';
import type { RedirectNavigator } from '../../redirect/RedirectNavigator';
import { redirectTo } from '../../redirect/redirectTo';
import type { OfferTile } from './OfferTile';

interface OffersItemTabProps {
  tile: OfferTile;
  navigation: RedirectNavigator;
}

export function OffersItemTab({ tile, navigation }: OffersItemTabProps) {
  // Everything but the title may be undefined here, as homeOfferTiles requires nothing else.
  const { title, iconUrl, shadowColorCode, textColorCode, redirectType, redirectValue, redirectParam } = tile;
  // The parameter becomes a JSON string for the log alone, because it can be of any shape; the
  // redirection gets the value itself.
  const open = () => {
    EventLogger.actionEvent({
      pageName: 'DashboardHome',
      action: 'Offers_Item_Tab_pressed',
      redirectValue,
      redirectParam: JSON.stringify(redirectParam),
    });
    redirectTo(navigation, redirectType, redirectValue, redirectParam);
  };

  // A missing colour leaves undefined in the style array, which React Native skips, so the blue
  // tint from the stylesheet remains. A given one stands later in the array and wins.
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
 * Three tiles of 32% and two column gaps of 2%, set by the surrounding row, make exactly 100%. A
 * wider tile would push the third onto the next line. The holder's radius is half of its 25, which
 * makes it a circle.
 */
const styles = StyleSheet.create({
  tile: {
    width: '32%',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.xs,
    paddingHorizontal: DIMENSIONS.SPACING.xs,
    borderRadius: DIMENSIONS.BORDER_RADIUS.BORDER_RADIUS_1_5,
    backgroundColor: THEME.bg_blue_tint,
  },
  holder: {
    width: 25,
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12.5,
    backgroundColor: THEME.bg_white,
  },
  icon: { width: 16, height: 16 },
  title: { flexShrink: 1, maxWidth: '67%' },
});
