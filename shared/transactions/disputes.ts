import { needed } from '../../core/errors/basicValidators';
import { idAt, recordsAt, textAt } from '../../core/helpers/lookups';
import { amountAt } from '../../core/helpers/money';
import { API_URLS } from '../../core/requests/API_URLS';
import { APIService } from '../../core/requests/APIService';
import { createReading } from '../../core/requests/createReading';

/** A step on the way of a dispute; without a day it is still to come. */
export interface DisputeStage {
  title: string;
  date?: string;
}

/** A customer's complaint about a transaction. */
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

/** In small letters, as the company writes it: any other word is no such state. */
export const RESOLVED = 'resolved';
const closed: readonly string[] = [RESOLVED, 'rejected', 'closed'];

/** Whether the company still looks into it. */
export const isActive = ({ status }: Dispute): boolean => !closed.includes(status.toLowerCase());

function disputeOf(record: unknown): Dispute[] {
  const disputeNumber = idAt('disputeNumber', record);
  if (!disputeNumber) return [];
  return [
    {
      disputeNumber,
      merchantName: textAt('merchantName', record) ?? 'Card transaction',
      merchantLogo: textAt('merchantLogo', record),
      category: textAt('category', record),
      disputeCreateDate: textAt('disputeCreateDate', record),
      disputeAmount: amountAt('disputeAmount', record),
      status: textAt('status', record) ?? 'active',
      stages: (recordsAt('stages', record) ?? []).flatMap((stage) => {
        const title = textAt('title', stage);
        return title ? { title, date: textAt('date', stage) } : [];
      }),
    },
  ];
}

/** All that the customer has disputed, for the list, its details and the card tab. */
export const disputes = createReading({
  request: () =>
    new APIService(API_URLS.disputes, {
      validator: (answer) => needed(recordsAt('disputes', answer), 'disputes').flatMap(disputeOf),
    }).sendRequest(),
});
