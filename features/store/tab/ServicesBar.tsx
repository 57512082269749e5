/*
 * Shows the store's services as a grid of tiles, four to a row. The tiles are a fixed list, and
 * the features loaded for the customer decide which of them appear. Until the features arrive or
 * fail to load, placeholders of the same size fill the grid. Pressing a tile logs the press and
 * then runs the tile's own `open` function.
 */
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { type ScreenNavigation, useNavigation } from '../../../core/navigation/useNavigation';
import { handleRedirection } from '../../../shared/bills/handleRedirection';
import type { StoreService } from '../../../shared/orders/StoreService';
import { Product } from '../../../shared/store/Product';
import { storeFeatures } from '../../../shared/store/Service';
import { Touchable } from '../../../ui/buttons/Touchable';
import type { IconName } from '../../../ui/icons/Icon';
import { RoundIcon } from '../../../ui/icons/RoundIcon';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { palette } from '../../../ui/theme/palette';
import { DIMENSIONS } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface StoreTile {
  /**
   * Also serves as the React key and as the `tab` value in the log, so it must be unique, and a
   * new wording changes the logged value.
   */
  text: string;
  icon: IconName;
  /**
   * Selects a pair of icon and background colours from `tints`.
   */
  tint: 'blue' | 'green' | 'amber';
  /** Store service that must be available to the customer. If undefined, the tile is always shown. */
  service?: StoreService;
  open: (navigation: ScreenNavigation) => void;
}

/**
 * The array order is the display order. Hidden tiles leave no gap: with all seven offered, the
 * rows have four and three tiles.
 */
const tiles: readonly StoreTile[] = [
  {
    text: 'Gift Cards',
    icon: 'redeem',
    tint: 'blue',
    service: 'VOUCHER',
    open: (navigation) => navigation.navigate('VynStoreVouchers', { category: 'all' }),
  },
  {
    text: 'Shop',
    icon: 'store',
    tint: 'amber',
    // This tile names no `service`, so it stays visible whatever the features say.
    open: (navigation) => navigation.navigate('PhysicalGoodsDashboard'),
  },
  {
    text: 'Bills',
    icon: 'receipt',
    tint: 'green',
    service: 'BBPS',
    open: (navigation) => handleRedirection(navigation, ''),
  },
  {
    text: 'Recharge',
    icon: 'sim-card',
    tint: 'blue',
    service: 'RECHARGES',
    open: (navigation) => handleRedirection(navigation, 'MOBILE_PREPAID'),
  },
  {
    text: 'Rent',
    icon: 'home',
    tint: 'amber',
    service: 'RENT',
    open: (navigation) => navigation.navigate('RentDashboard'),
  },
  {
    text: 'Subscriptions',
    icon: 'schedule',
    tint: 'green',
    service: 'SUBSCRIPTION',
    open: (navigation) => navigation.navigate('SubscriptionDashboard'),
  },
  {
    text: 'Home Services',
    icon: 'security',
    tint: 'blue',
    service: 'INSURANCE',
    // The story screen passes `returnScreen` on to the page that follows it, so that page also
    // learns that the customer came from the store.
    open: (navigation) =>
      navigation.navigate('VynStoreStories', {
        storyType: Product.productTypes.HOMESERVICE,
        returnScreen: 'Store',
      }),
  },
];

const tints = {
  blue: { color: palette.blue, backgroundColor: palette.blueTint },
  green: { color: palette.green, backgroundColor: palette.greenTint },
  amber: { color: palette.amber, backgroundColor: palette.amberTint },
};

export function ServicesBar() {
  const navigation = useNavigation();
  const { data, hasFailed } = storeFeatures.useData();
  // Asks for the features whenever the page gains focus. `void` discards the promise, so the
  // callback returns nothing that could be taken for a cleanup function.
  useFocusEffect(() => void storeFeatures.fetchIfNeeded());
  const isOffered = ({ service }: StoreTile) => {
    // Shows all services if the list of available services couldn't be loaded, because the page of each service also
    // checks whether the service is available.
    if (!service || !data) return true;
    // Only an explicit `disabled: false` shows the tile. A service that is absent from the loaded
    // features gives `undefined`, which hides it.
    return data.get(service)?.disabled === false;
  };
  const press = ({ text, open }: StoreTile) => {
    // Logged before `open`, so the press is recorded ahead of the page change.
    EventLogger.actionEvent({ action: 'ServiceTabPress', pageName: 'StoreDashboard', tab: text });
    open(navigation);
  };
  // Once data exists, the tiles stay even if `hasFailed` is set. After a failure without data, the
  // code goes on to the tiles and `isOffered` accepts them all.
  if (!data && !hasFailed)
    return (
      <View role="status" aria-busy aria-label="Loading" style={styles.bar}>
        {tiles.map(({ text }) => (
          <View key={text} style={styles.tile}>
            <Skeleton style={styles.picture} />
            <Skeleton style={styles.line} />
          </View>
        ))}
      </View>
    );
  // Filtering happens on each render, so the grid adapts as soon as the features change.
  return (
    <View style={styles.bar}>
      {tiles.filter(isOffered).map((tile) => (
        <Touchable key={tile.text} onPress={() => press(tile)} style={styles.tile}>
          <RoundIcon name={tile.icon} size={PICTURE} {...tints[tile.tint]} />
          <VynText size="xxxs" fontStyle="semiBold" numberOfLines={2}>
            {tile.text}
          </VynText>
        </Touchable>
      ))}
    </View>
  );
}

/**
 * Shared by the icons and their round placeholders, so the pictures don't change size when loading
 * ends. Each tile is at least 52 + 24 = 76 high.
 */
const PICTURE = 52;
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: DIMENSIONS.SPACING.r,
    // The bar is wider than the rest of the page, because the service names need more space than the icons.
    width: '95%',
    alignSelf: 'center',
  },
  tile: { width: '25%', minHeight: PICTURE + 24, alignItems: 'center', gap: DIMENSIONS.SPACING.s },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2 },
  line: { width: '60%', height: 10 },
});
