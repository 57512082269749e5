import { useFocusEffect } from '../../../core/navigation/useFocusEffect';
import { useSession } from '../../../core/session/GLOBAL_DATA';
import { balances } from '../../../shared/repayment/balances';

/** What the customer may spend, and so the most that a member can be given. Null until it is known. */
export function useCardLimit(): number | null {
  useFocusEffect(() => void balances.fetchIfNeeded());
  return useSession((data) => data.cardLimit[0]);
}
