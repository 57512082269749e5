import { useNavigation } from '../../../core/navigation/useNavigation';
import { useTask } from '../../../core/navigation/useTask';
import { type NewWish, saveWish } from './wishes';

/** Keeps a place for later, one at a time, and shows it among the others. A refusal says nothing. */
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
