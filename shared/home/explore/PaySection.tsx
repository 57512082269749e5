/*
 * Renders a horizontal row of shortcut tiles from the `dashboardItems` of the dashboard store,
 * with an optional link to more of them beside the title. A press on a tile or on that link ends
 * in `follow`, which picks one of three ways to open the target from its redirect type and value.
 * Tile pictures come from the config's URL, or else from the icons of the app's own UPI actions.
 * The component keeps no state, so a change of `dashboardItems` in the store is what redraws the
 * row.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { PaySectionItem } from '../../../core/config/remoteDefaults';
import { NavigationService } from '../../../core/navigation/NavigationService';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { SectionTitle } from '../../../ui/SectionTitle';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynStoreImage } from '../../../ui/VynStoreImage';
import { VynText } from '../../../ui/VynText';
import { redirectTo } from '../../links/redirectTo';
import { type DashboardAction, dashboardActions } from '../../upi/bridge/upiEnums';
import { runUpiAction, startUpiFlow } from '../../upi/home/startFromHere';
import { useDashboardStore } from '../../upi/home/useDashboardStore';
import { actionsFor } from '../../upi/management/upiActions';

/**
 * UPI actions that open a list of payment or mandate requests. Unlike the other UPI actions, they don't use
 * `startUpiFlow`.
 */
const lists: readonly string[] = [dashboardActions.COLLECT_REQUEST, dashboardActions.COLLECT_MANDATE];

/**
 * The two fields that `follow` needs, so that it accepts both a tile and the `viewAll` link.
 */
type Target = Pick<PaySectionItem, 'redirectType' | 'redirectValue'>;

function follow({ redirectType, redirectValue }: Target): void {
  if (redirectType !== 'UPI') redirectTo(new NavigationService(), redirectType, redirectValue);
  else if (lists.includes(redirectValue)) runUpiAction(redirectValue).catch(() => {});
  else startUpiFlow(redirectValue);
}

const ownIcons = actionsFor();
/**
 * `redirectValue` comes from the config and can be any string. `Object.hasOwn` rejects inherited
 * names such as "toString", which a plain lookup would find.
 */
const isOwn = (action: string): action is DashboardAction => Object.hasOwn(ownIcons, action);

function ItemPicture({ redirectType, redirectValue, iconUrl }: PaySectionItem) {
  if (iconUrl) return <VynStoreImage uri={iconUrl} containerStyle={styles.picture} />;
  // The own icon applies to UPI targets alone, because another redirect type could use the same
  // value for something else. Without a match, the tile shows the "settings" icon.
  const own = redirectType === 'UPI' && isOwn(redirectValue) ? ownIcons[redirectValue]?.icon : undefined;
  return <Icon name={own ?? 'settings'} color={THEME.dark_blue_text} />;
}

/**
 * Shows a row of payment shortcuts from the remote config. Customers who only use UPI see the app's own shortcuts
 * instead.
 */
export function PaySection() {
  const section = useDashboardStore((state) => state.dashboardItems);
  if (!section?.active || section.items.length === 0) return null;
  const { title, items, viewAll } = section;
  const more = viewAll?.active
    ? {
        text: viewAll.ctaName || 'See all',
        label: `${title}: ${viewAll.ctaName}`,
        onPress: () => follow(viewAll),
      }
    : undefined;
  return (
    <View style={styles.section}>
      <SectionTitle title={title} more={more} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {items.map((item) => (
          <Touchable
            key={`${item.redirectType}_${item.redirectValue}`}
            onPress={() => follow(item)}
            style={styles.item}
          >
            <View style={[styles.tile, { backgroundColor: item.shadowColorCode }]}>
              <ItemPicture {...item} />
            </View>
            <VynText size="xxs" fontStyle="semiBold" numberOfLines={2} style={styles.text}>
              {item.title}
            </VynText>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

const GAP = DIMENSIONS.SPACING.sm;
/**
 * Four tiles and the three gaps between them fill the container width. For example, a container of
 * 340 with gaps of 12 gives (340 - 36) / 4 = 76 per tile.
 */
const WIDTH = (DIMENSIONS.CONTAINER_WIDTH - 3 * GAP) / 4;
const styles = StyleSheet.create({
  section: { gap: DIMENSIONS.SPACING.sm },
  row: { gap: GAP, paddingHorizontal: '7.5%' },
  item: { width: WIDTH, alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  tile: {
    width: WIDTH,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DIMENSIONS.BORDER_RADIUS_2,
  },
  picture: { width: 28, height: 28 },
  text: { lineHeight: 16 },
});
