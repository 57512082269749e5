import { dataValidator, required } from '../../../core/errors/basicValidators';
import { API_URLS } from '../../../core/requests/API_URLS';
import { APIService } from '../../../core/requests/APIService';
import { createQuery } from '../../../core/requests/createQuery';
import type { CardMandate } from './CardMandate';
import { processData, type SubscriptionsData, sectionsOf } from './processData';

/** Subscriptions that merchants debit from the card automatically. */
export const subscriptions = createQuery<SubscriptionsData>({
  async request() {
    const { firstTime, ...rest } = await new APIService(API_URLS.getSubscriptions, {
      validator: dataValidator,
      formatter: processData,
    }).sendRequest();
    return { ...rest, isSubFirstTime: firstTime };
  },
  onData({ isError }) {
    // Refetches the list on the next visit if the response was invalid.
    if (isError) subscriptions.invalidate();
  },
});

/** Fetches the current list of mandates. Rejects if the response is invalid. */
export async function readMandates(): Promise<SubscriptionsData> {
  const list = await subscriptions.refetch();
  return required(list.isError ? undefined : list, 'mandates');
}

/**
 * Returns a mandate from the loaded list by its id. Skips the other entries of the list, which are debits that wait for
 * the customer's approval.
 */
export const findMandate = (id: string, list = subscriptions.getData()): CardMandate | undefined =>
  list?.mandateRequests
    .flatMap(({ data }) => data)
    .find((row): row is CardMandate => !row.isOptIn && row.mandate_id === id);

export type MandateChange = Partial<Omit<CardMandate, 'isOptIn'>>;

/**
 * Changes a mandate in the loaded list immediately. The list is refetched on the next visit, because the change can
 * affect other values.
 */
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
