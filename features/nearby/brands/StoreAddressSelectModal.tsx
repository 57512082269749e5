/*
 * Shows the stores of one brand in a sheet and reports the store that the customer presses. The
 * parent controls the sheet through `shops`: a list opens it and null hides it. A press logs the
 * choice, asks the parent to hide the sheet and then hands over the store. The highlighted tile
 * follows `selectedStoreUuid` in the shared store, so this component keeps no selection of its
 * own.
 */
import { StyleSheet, View } from 'react-native';
import { EventLogger } from '../../../core/logging/EventLogger';
import type { Shop } from '../../../shared/nearby/Shop';
import { StoreLogo } from '../../../shared/nearby/StoreLogo';
import { useOfferAroundYouStore } from '../../../shared/nearby/useOfferAroundYouStore';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Drawer } from '../../../ui/sheets/Drawer';
import { DrawerMarker } from '../../../ui/sheets/DrawerMarker';
import { SheetScroll } from '../../../ui/sheets/SheetScroll';
import { useLastNonNull } from '../../../ui/sheets/useLastNonNull';
import { DIMENSIONS, THEME } from '../../../ui/theme/THEME';
import { VynText } from '../../../ui/VynText';

interface StoreAddressSelectModalProps {
  /** Stores of one brand. The sheet is hidden while `shops` is null. */
  shops: readonly Shop[] | null;
  /**
   * Must make the parent pass null for `shops`, because the sheet can't hide itself.
   */
  close: () => void;
  onSelect: (shop: Shop) => void;
}

export function StoreAddressSelectModal({ shops, close, onSelect }: StoreAddressSelectModalProps) {
  // `shops` becomes null at the moment the sheet starts to close. The last list is kept, so that
  // the tiles don't vanish before the sheet does. The empty array covers the time before the first
  // list.
  const shown = useLastNonNull(shops) ?? [];
  // `getOfferDescription` sets this to the first store of the brand it has loaded, so that tile is
  // marked until the customer opens another store.
  const selected = useOfferAroundYouStore(({ selectedStoreUuid }) => selectedStoreUuid);
  const select = (shop: Shop) => {
    EventLogger.actionEvent({ pageName: 'AroundYou', action: 'StoreSelect', storeUuid: shop.storeUuid });
    // In `useShopChoice`, `onSelect` navigates to the store's page but doesn't reset `shops`.
    // Without this call, the sheet would still be open when the customer comes back.
    close();
    onSelect(shop);
  };
  // The tiles keep the sequence of `shops`. Nothing is sorted here, so the heading relies on the
  // caller passing the nearest store first.
  return (
    <Drawer isVisible={shops !== null} closeModal={close} propagateSwipe label="Choose a store">
      <DrawerMarker />
      <VynText size="xxs" fontStyle="semiBold">
        Sorted by distance
      </VynText>
      <SheetScroll>
        <View style={styles.list}>
          {shown.map((shop) => (
            <Touchable
              key={shop.storeUuid}
              state={{ selected: shop.storeUuid === selected }}
              onPress={() => select(shop)}
              style={[styles.tile, shop.storeUuid === selected && styles.selected]}
            >
              <StoreLogo url={shop.merchantLogoUrl} categoryCode={shop.categoryCode} size={44} />
              <View style={styles.texts}>
                <VynText fontStyle="semiBold" textAlign="left">
                  {shop.merchantName ?? 'Store'}
                </VynText>
                {shop.distance && (
                  <VynText size="xxxs" fontStyle="semiBold" color="inactive" textAlign="left">
                    {shop.distance}
                  </VynText>
                )}
                {shop.address && (
                  <VynText size="xxs" fontStyle="medium" textAlign="left">
                    {shop.address}
                  </VynText>
                )}
              </View>
            </Touchable>
          ))}
        </View>
      </SheetScroll>
    </Drawer>
  );
}

const styles = StyleSheet.create({
  list: {
    width: DIMENSIONS.CONTAINER_WIDTH,
    gap: DIMENSIONS.SPACING.sm,
    paddingVertical: DIMENSIONS.SPACING.r,
  },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: DIMENSIONS.SPACING.sm,
    padding: DIMENSIONS.SPACING.sm,
    borderWidth: 1,
    borderColor: THEME.borderColor,
    borderRadius: DIMENSIONS.BORDER_RADIUS_1,
  },
  selected: { borderColor: THEME.bg_button },
  texts: { flex: 1, gap: DIMENSIONS.SPACING.xxs },
});
