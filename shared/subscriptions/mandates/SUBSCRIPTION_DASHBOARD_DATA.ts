import { createRecord } from '../../../core/records/createRecord';
import type { SubscriptionsData } from './processData';

/** The customer's subscriptions as last read, for the card tab and the dashboard. */
export const SUBSCRIPTION_DASHBOARD_DATA = createRecord(() => ({
  data: null as SubscriptionsData | { isError: true } | null,
  /** The dashboard must read them again when it shows next. */
  needUpdate: false,
  /** So must the card tab's banner. */
  needBannerUpdate: true,
}));
