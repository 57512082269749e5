import { dataValidator, required } from '../../../core/errors/basicValidators';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import type { CardMandate } from './CardMandate';
import { processData, type SubscriptionsData, sectionsOf } from './processData';

/** What merchants debit from the card by themselves. */
export const subscriptions = createQuery<SubscriptionsData>({
  async request() {
    const { firstTime, ...rest } = await new APIService(API_URLS.getSubscriptions, {
      validator: dataValidator,
      formatter: processData,
    }).sendRequest();
    return { ...rest, isSubFirstTime: firstTime };
  },
  onData({ isError }) {
    // An answer that made no sense is none: the next visit asks again.
    if (isError) subscriptions.invalidate();
  },
});

/** What the backend says now; a list that makes no sense says nothing. */
export async function readMandates(): Promise<SubscriptionsData> {
  const list = await subscriptions.refetch();
  return required(list.isError ? undefined : list, 'mandates');
}

/** As the list has it now; a debit of it that waits isn't meant. */
export const findMandate = (id: string, list = subscriptions.getData()): CardMandate | undefined =>
  list?.mandateRequests
    .flatMap(({ data }) => data)
    .find((row): row is CardMandate => !row.isOptIn && row.mandate_id === id);

export type MandateChange = Partial<Omit<CardMandate, 'isOptIn'>>;

/** What has changed shows at once wherever subscriptions do; what follows from it, the backend says at the next visit. */
export function changeMandate(id: string, changed: MandateChange): void {
  subscriptions.updateData((list) => {
    const rows = list.mandateRequests.flatMap(({ data }) => data);
    return {
      ...list,
      ...sectionsOf(rows.map((row) => (row.mandate_id === id ? { ...row, ...changed } : row))),
    };
  });
  subscriptions.invalidate();
}
