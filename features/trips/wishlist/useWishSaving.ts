import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { type NewWish, saveWish } from './wishes';

/** Saves a destination to the wishlist and opens the wishlist. Nothing happens if the backend refuses. */
export function useWishSaving() {
  const navigation = useNavigation();
  const { isBusy, run } = useTask();
  const save = (wish: NewWish, placeName: string) =>
    run(async () => {
      if (!(await saveWish(wish, placeName))) return;
      return () => {
        navigation.popToTop();
        navigation.navigate('WishlistScreen');
      };
    });
  return { isSaving: isBusy, save };
}
