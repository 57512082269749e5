import { getTagText } from '../../../shared/subscriptions/PlanStatus';
import type { Plan } from './Plan';

export const ALL = 'All';
const NEW = 'New';

const wordOf = ({ enrollmentStatus }: Plan) => getTagText(enrollmentStatus.status);

/** Returns the filters for a list of plans: "All", "New" if a plan is new, and the status of each plan. */
export function filtersOf(plans: readonly Plan[]): string[] {
  const words = plans.map(wordOf).filter((word) => word !== '');
  return [...new Set([ALL, ...(plans.some(({ isNew }) => isNew) ? [NEW] : []), ...words])];
}

/** Returns the plans that match a filter. Returns all plans if the filter no longer exists. */
export function plansUnder(filter: string, plans: readonly Plan[]): readonly Plan[] {
  if (filter === ALL || !filtersOf(plans).includes(filter)) return plans;
  return plans.filter((plan) => (filter === NEW && plan.isNew) || wordOf(plan) === filter);
}
