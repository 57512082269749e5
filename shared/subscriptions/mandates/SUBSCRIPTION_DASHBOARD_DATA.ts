import { createRecord } from '../../../core/records/createRecord';
import type { SubscriptionsData } from './processData';

/** The customer's subscriptions as last read, for the card tab and the dashboard. */
export const SUBSCRIPTION_DASHBOARD_DATA = createRecord(() => ({
  data: null as SubscriptionsData | { isError: true } | null,
}));
