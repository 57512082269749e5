import { useEffect, useState } from 'react';
import { remoteConfigValues } from '../../../core/config/remoteConfigValues';
import { destinationsWithin, topDestinations } from './destinationQueries';

export const BUDGET_STEP = 5000;
/** Debounce delay while the customer tries different budgets, in milliseconds. */
const DEBOUNCE_MS = 1500;

/** Loads the destinations that fit the chosen budget. The highest budget means "no limit". */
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

  // Shows matching destinations from the cache until the backend's list is loaded. If the cache contains none, the page
  // keeps loading.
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
