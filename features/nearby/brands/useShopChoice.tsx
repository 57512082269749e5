import { useCallback, useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { Shop } from '../../../shared/nearby/Shop';
import { useOfferAroundYouStore } from '../../../shared/nearby/useOfferAroundYouStore';
import { StoreAddressSelectModal } from './StoreAddressSelectModal';

/**
 * Opens a store of the selected brand. If the brand has several stores, `sheet` lets the customer choose a store. The
 * page must render `sheet`.
 */
export function useShopChoice() {
  const navigation = useNavigation();
  const [shops, setShops] = useState<readonly Shop[] | null>(null);
  const openShop = useCallback(
    (shop: Shop) => {
      useOfferAroundYouStore.setState({ selectedStoreUuid: shop.storeUuid });
      navigation.navigate('AroundYouOfferDetails', { shop });
    },
    [navigation],
  );
  // Memoized, because a new function for each render would rerender all brand cards.
  const openBrand = useCallback(() => {
    const known = useOfferAroundYouStore.getState().brandOfferDescriptionData?.offerAroundMeStoreDetails;
    if (known?.length === 1) openShop(known[0]);
    else if (known) setShops(known);
  }, [openShop]);
  const sheet = <StoreAddressSelectModal shops={shops} close={() => setShops(null)} onSelect={openShop} />;
  return { openBrand, sheet };
}
