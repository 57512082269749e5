import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { type NewWish, saveWish } from './wishes';

/**
 * Saves a destination to the customer's wishlist, then opens the wishlist. If the destination can't be saved, the page
 * stays open.
 */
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
