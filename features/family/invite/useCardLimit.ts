import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { balances } from '../../../shared/cardBill/balances';

/**
 * Returns the customer's own credit limit, which is the highest possible limit for a family member. Null while the
 * limit is loading.
 */
export function useCardLimit(): number | null {
  useFocusEffect(() => void balances.fetchIfNeeded());
  return useSession((data) => data.cardLimit[0]);
}
