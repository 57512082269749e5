/*
 * Lists the customer's saved destinations and lets them open or remove one. The list comes from
 * the shared `wishes` query, which every focus of the screen invalidates and fetches again.
 * Opening a card passes the wish through a store rather than through route parameters. Removal
 * runs as a task whose busy flag disables touch on all cards until it ends.
 */
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { VynButton } from '../../../ui/buttons/VynButton';
import { ListError } from '../../../ui/placeholders/ListError';
import { QueryContent } from '../../../ui/placeholders/QueryContent';
import { Skeleton } from '../../../ui/placeholders/Skeleton';
import { CountryCard } from '../destinations/CountryCard';
import { CountryGrid } from '../destinations/CountryGrid';
import { useTopDestinationStore } from '../destinations/useTopDestinationStore';
import { TripPage } from '../TripPage';
import { removeTrip } from '../trip/removeTrip';
import { type Wish, wishes } from './wishes';

export default function WishlistScreen() {
  const navigation = useNavigation();
  const { data, hasFailed } = wishes.useData();
  const { isBusy, run } = useTask();
  // Invalidation comes first, so that `fetchIfNeeded` doesn't settle for the list from an earlier
  // visit.
  useFocusEffect(() => {
    wishes.invalidate();
    wishes.fetchIfNeeded();
  });
  // Returns the press handler for one wish, so `renderCard` can call it while rendering. The store
  // is filled before navigation, so the budget screen finds the destination on its first render.
  const open = (wish: Wish) => () => {
    useTopDestinationStore.getState().setCurrentSelectedDestination(wish);
    navigation.navigate('TopDestinationBudgetScreen');
  };
  const removeFromWishlist = (wish: Wish) => () =>
    run(async () => {
      const { name } = wish.destination;
      const isGone = await removeTrip({
        id: wish.id,
        askList: wishes.refetch,
        // Drops the wish from the cached list by id: removing b from a, b, c leaves a, c in a new
        // array.
        onGone: () => wishes.updateData((list) => list.filter(({ id }) => id !== wish.id)),
        failure: 'Something went wrong. Please try again later!',
        texts: {
          made: `${name} removed from your wishlist`,
          notMade: `We couldn’t remove ${name} from your wishlist`,
        },
      });
      // The removal has already succeeded here, so an error of this refetch is swallowed and can't
      // fail the task.
      if (isGone) await wishes.refetch().catch(() => {});
    });
  return (
    <TripPage title="Wishlist">
      <QueryContent
        isWholePage
        what="your wishlist"
        hasFailed={hasFailed}
        onRetry={wishes.fetchIfNeeded}
        placeholder={<Skeleton style={styles.placeholder} />}
      >
        {data && (
          <CountryGrid
            data={data}
            renderCard={(wish) => (
              <CountryCard
                data={wish}
                onPress={open(wish)}
                removeFromWishlist={removeFromWishlist(wish)}
                isTouchDisabled={isBusy}
              />
            )}
            otherwise={
              <View>
                <ListError
                  header="Your wishlist is empty"
                  description="Save the places that you want to visit."
                >
                  <VynButton
                    text="Explore destinations"
                    onPress={() => navigation.navigate('TopDestinations')}
                  />
                </ListError>
              </View>
            }
          />
        )}
      </QueryContent>
    </TripPage>
  );
}

const styles = StyleSheet.create({ placeholder: { height: 200, margin: 28, borderRadius: 24 } });
