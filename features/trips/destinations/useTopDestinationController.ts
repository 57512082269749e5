import { useEffect, useState } from 'react';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { destinationsWithin, topDestinations } from './destinationQueries';

export const BUDGET_STEP = 5000;
const DEBOUNCE_MS = 1500;

/** Loads the destinations that fit the budget on the slider. The slider's highest value means "no limit". */
export function useTopDestinationController() {
  const { lowerLimit, upperLimit } = remoteConfigValues.tripBudgetSliderLimit;
  const [budget, setBudget] = useState<number>();
  const query = destinationsWithin(budget);
  const { data, hasFailed } = query.useData();
  const all = topDestinations.useData((state) => state.data);
  useEffect(() => {
    const asking = setTimeout(query.fetchIfNeeded, budget === undefined ? 0 : DEBOUNCE_MS);
    return () => clearTimeout(asking);
  }, [query, budget]);

  // While the request is running, shows the destinations in the cache that fit the budget. If there are none, the page
  // shows the loading state.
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
