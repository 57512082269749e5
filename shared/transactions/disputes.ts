/*
 * Fetches the customer's card disputes and converts them to a uniform shape for the list and the
 * details page. The query's validator passes each record through `disputeOf`, which fills in
 * defaults and drops unusable records, and `isActive` then sorts the results into active and
 * closed ones.
 */
import { required } from '../../core/errors/basicValidators';
import { idAt, objectsAt, stringAt } from '../../core/helpers/lookups';
import { amountAt } from '../../core/helpers/money';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createQuery } from '../../core/requests/createQuery';

/** Step of a dispute. `date` is undefined until the step is complete. */
export interface DisputeStage {
  title: string;
  date?: string;
}

export interface Dispute {
  disputeNumber: string;
  merchantName: string;
  merchantLogo?: string;
  category?: string;
  disputeCreateDate?: string;
  disputeAmount?: number;
  status: string;
  stages: DisputeStage[];
}

/** Status of a dispute that was decided in the customer's favour, in lower case like in the backend's responses. */
export const RESOLVED = 'resolved';
const closed: readonly string[] = [RESOLVED, 'rejected', 'closed'];

/**
 * Any status that isn't in `closed` counts as active, also an unknown one. "Rejected" is compared
 * as "rejected", so it gives false.
 */
export const isActive = ({ status }: Dispute): boolean => !closed.includes(status.toLowerCase());

/**
 * Returns an array with one dispute or none, so that `flatMap` can leave out a record without a
 * number.
 */
function disputeOf(record: unknown): Dispute[] {
  const disputeNumber = idAt('disputeNumber', record);
  if (!disputeNumber) return [];
  return [
    {
      disputeNumber,
      merchantName: stringAt('merchantName', record) ?? 'Card transaction',
      merchantLogo: stringAt('merchantLogo', record),
      category: stringAt('category', record),
      disputeCreateDate: stringAt('disputeCreateDate', record),
      disputeAmount: amountAt('disputeAmount', record),
      status: stringAt('status', record) ?? 'active',
      stages: (objectsAt('stages', record) ?? []).flatMap((stage) => {
        // A stage without a title is left out. If the whole list is missing, the dispute has no
        // stages.
        const title = stringAt('title', stage);
        return title ? { title, date: stringAt('date', stage) } : [];
      }),
    },
  ];
}

export const disputes = createQuery({
  request: () =>
    new APIService(API_URLS.disputes, {
      // A response without the list is an error, but an empty list is valid.
      validator: (answer) => required(objectsAt('disputes', answer), 'disputes').flatMap(disputeOf),
    }).sendRequest(),
});
