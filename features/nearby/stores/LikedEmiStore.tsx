/*
 * Shows the liked stores from the `likedStores` query and fetches them again on focus, after a
 * like changes and on Retry. The query's state selects the view: loading while there is neither
 * data nor a failure, the list as soon as there is data, and otherwise the error with its Retry
 * button.
 */
import { useEffect } from 'react';
import { showErrorToast } from '../../../core/errors/showErrorToast';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { logStorePage } from '../../../shared/nearby/stores/logStoreEvent';
import { VynButton } from '../../../ui/buttons/VynButton';
import { ListError } from '../../../ui/placeholders/ListError';
import { ScreenWithHeader } from '../../../ui/ScreenWithHeader';
import { likedStores } from './likedStores';
import { StoreColumn } from './StoreColumn';

/**
 * Catches the error here, so callers need no handling of their own. `void` drops the promise, so
 * the callback returns nothing.
 */
const read = () =>
  void likedStores.refetch().catch((error) => showErrorToast(error, {}, 'Something went wrong!', 'long'));

export default function LikedEmiStore() {
  const navigation = useNavigation();
  // Data wins over `hasFailed`: if a refetch fails while `stores` is still set, the list stays and
  // only the toast reports the error.
  const { data: stores, hasFailed } = likedStores.useData();
  useEffect(() => logStorePage('LikedEmiStore'), []);
  useFocusEffect(read);

  return (
    <ScreenWithHeader navigation={navigation} title="Liked Store" isLoading={!stores && !hasFailed}>
      {stores ? (
        <StoreColumn
          stores={stores}
          onLikeChange={read}
          empty={
            <ListError
              header="You have not liked any store yet."
              description="Tap the heart on a store to add it to your liked stores."
            />
          }
        />
      ) : (
        <ListError
          hasFailed
          header="We couldn’t load your liked stores"
          description="Your list is still saved. Please try again."
        >
          <VynButton text="Retry" onPress={read} />
        </ListError>
      )}
    </ScreenWithHeader>
  );
}
