import { useCallback, useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import type { Shop } from '../../../shared/nearby/Shop';
import { useOfferAroundYouStore } from '../../../shared/nearby/useOfferAroundYouStore';
import { StoreAddressSelectModal } from './StoreAddressSelectModal';

/** The way from a brand to one of its shops: at once, or by a sheet with several. */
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
  // Always the same one, or each change of a list would redraw all its cards.
  const openBrand = useCallback(() => {
    const known = useOfferAroundYouStore.getState().brandOfferDescriptionData?.offerAroundMeStoreDetails;
    if (known?.length === 1) openShop(known[0]);
    else if (known) setShops(known);
  }, [openShop]);
  const sheet = <StoreAddressSelectModal shops={shops} close={() => setShops(null)} onSelect={openShop} />;
  return { openBrand, sheet };
}
