import { useEffect, useState } from 'react';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { destinationsWithin, topDestinations } from './destinationQueries';

export const BUDGET_STEP = 5000;
/** A customer who tries several budgets asks the backend for the last one alone. */
const DEBOUNCE_MS = 1500;

/** The places for which a budget is enough. At its upper end there is no limit. */
export function useTopDestinationController() {
  const { lowerLimit, upperLimit } = remoteConfigValues.tripBudgetSliderLimit;
  const [budget, setBudget] = useState<number>();
  const query = destinationsWithin(budget);
  const { data, hasFailed } = query.use();
  const all = topDestinations.use((state) => state.data);
  useEffect(() => {
    const asking = setTimeout(query.fetchIfNeeded, budget === undefined ? 0 : DEBOUNCE_MS);
    return () => clearTimeout(asking);
  }, [query, budget]);

  // What is known already needn't wait; that there is nothing is for the backend to say.
  const known = all?.filter(({ masterLimitAmount = 0 }) => masterLimitAmount <= (budget ?? upperLimit));
  return {
    minBudgetAmt: lowerLimit,
    maxBudgetAmt: upperLimit,
    filteredDestinations: data ?? (known?.length ? known : undefined),
    hasFailed,
    retry: query.fetchIfNeeded,
    filterDestination: (amount: number) => setBudget(amount + BUDGET_STEP > upperLimit ? undefined : amount),
  };
}
