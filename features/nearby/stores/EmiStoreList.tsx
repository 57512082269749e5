/*
 * Shows the stores that are already in `physicalStoresCache` and sends no request for them itself.
 * If there are none, a button replaces this page with the one that finds stores, so the empty list
 * doesn't stay behind it in the navigation history. The header icon leads to the liked stores.
 */
import { useEffect, useState } from 'react';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { logStorePage } from '../../../shared/nearby/stores/logStoreEvent';
import { physicalStoresCache } from '../../../shared/nearby/stores/physicalStoresCache';
import { VynButton } from '../../../ui/buttons/VynButton';
import { Icon } from '../../../ui/icons/Icon';
import { ListError } from '../../../ui/placeholders/ListError';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { THEME } from '../../../ui/theme/THEME';
import { StoreColumn } from './StoreColumn';

/** Lists the stores that an earlier page has found near the customer. */
export default function EmiStoreList() {
  const navigation = useNavigation();
  // The setter is left out, so the page keeps the list from its first render, even if the cache is
  // given another list while the page is open.
  const [stores] = useState(physicalStoresCache.physicalStores);
  useEffect(() => logStorePage('EmiStoreList'), []);
  return (
    <ScreenWithHeader
      navigation={navigation}
      title="Nearby Stores"
      right={<Icon name="favorite" color={THEME.text_white} />}
      rightLabel="Liked Store"
      onRightPress={() => navigation.navigate('LikedEmiStore')}
    >
      <StoreColumn
        stores={stores}
        empty={
          <ListError header="No stores to show yet" description="Tap Find Stores to see the stores near you.">
            <VynButton text="Find Stores" onPress={() => navigation.replace('SixteenPercentScreen')} />
          </ListError>
        }
      />
    </ScreenWithHeader>
  );
}
